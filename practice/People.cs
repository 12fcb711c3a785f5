using System.Collections.Generic;
using System.Linq;

namespace Practice;

/// <summary>Someone with an account: the cloud knows the id as the account's, the arena as the player's.</summary>
public sealed record Person(int Id, string Nickname, string FirstName, string LastName, string Login, string Password)
{
    /// <summary>The player has opened the confirmation mail.</summary>
    public bool Confirmed { get; init; } = true;

    public bool Member { get; init; }

    /// <summary>Some never chose a picture.</summary>
    public bool HasPicture => Id % 3 != 0;

    /// <summary>The number on the player's partner card.</summary>
    public string? Barcode { get; init; }

    /// <summary>The code inside the QR code that the player's own app shows; good for one sign-in.</summary>
    public string? SigninCode { get; init; }
}

/// <summary>The people whom both practice servers know.</summary>
public static class People
{
    /// <summary>Owns this arena: signs in as its administrator.</summary>
    public static Person Operator { get; } = new(7, "Robin", "Robin", "Hart", "operator", "practice");

    /// <summary>Owns another arena: the cloud lets him in, this arena does not.</summary>
    public static Person Stranger { get; } = new(8, "Alex", "Alex", "Stone", "stranger", "practice");

    /// <summary>A partner card that nobody has signed up with yet.</summary>
    public const string UnclaimedCard = "5901234123457";

    /// <summary>Players sign in with a PIN, or with a password of letters where theirs is one.</summary>
    public static IReadOnlyList<Person> Players { get; } =
    [
        new(1001, "Kim", "Kim", "Larsen", "kim", "1111") { SigninCode = "kim-signs-in", Member = true },
        new(1002, "Zoë", "Zoë", "Brontë", "zoe", "2222"),
        new(1003, "Falcon", "Noah", "Weber", "falcon", "falconry"),
        new(1004, "Newcomer", "Ida", "Moe", "newcomer", "4444") { Confirmed = false, SigninCode = "newcomer-signs-in" },
        new(1005, "Cardinal", "Tom", "Reyes", "cardinal", "5555") { Barcode = "4006381333931" },
        new(1006, "Мария", "Мария", "Иванова", "maria", "6666"),
        new(1007, "さくら", "さくら", "田中", "sakura", "7777"),
        new(1008, "Łukasz", "Łukasz", "Żak", "lukasz", "8888") { Member = true },
        new(1009, "Δράκος", "Νίκος", "Παππάς", "drakos", "9999"),
        new(1010, "ليلى", "ليلى", "حداد", "layla", "1010"),
        new(1011, "Player 2", "Sam", "Cole", "player2", "1112"),
        new(1012, "Player 10", "Max", "Cole", "player10", "1012"),
        new(1013, "Ghost", "", "Nguyen", "ghost", "1013"),
        new(1014, "Bartholomew the Unstoppable", "Bartholomew", "Featherstonehaugh-Cholmondeley", "barth", "1014"),
        new(1015, "Ace", "Lena", "Fischer", "ace", "1015"),
        new(1016, "BlazeOfGlory", "Omar", "Haddad", "blaze", "1016"),
        new(1017, "Comet", "Ella", "Rossi", "comet", "1017"),
        new(1018, "Dusty", "Finn", "O'Neill", "dusty", "1018"),
        new(1019, "Echo", "Mia", "Silva", "echo", "1019"),
        new(1020, "Frost", "Leo", "Novák", "frost", "1020"),
        new(1021, "Gizmo", "Ana", "Costa", "gizmo", "1021"),
        new(1022, "MidnightHawk", "Jan", "Kowalski", "hawk", "1022"),
        new(1023, "Iris", "Iris", "Berg", "iris", "1023"),
        new(1024, "Jolt", "Paul", "Martin", "jolt", "1024"),
        new(1025, "Kestrel", "Aiko", "Sato", "kestrel", "1025"),
        new(1026, "Lynx", "Marta", "Nowak", "lynx", "1026"),
        new(1027, "Maverick", "Jonas", "Falk", "maverick", "1027"),
        new(1028, "Nova", "Priya", "Nair", "nova", "1028"),
        new(1029, "Onyx", "Kofi", "Mensah", "onyx", "1029"),
        new(1030, "Phoenix", "Sofia", "Ruiz", "phoenix", "1030"),
        new(1031, "Quake", "Erik", "Dahl", "quake", "1031"),
        new(1032, "Raven", "Nadia", "Karim", "raven", "1032"),
        new(1033, "Sparrow", "Chloé", "Dubois", "sparrow", "1033"),
        new(1034, "Titan", "Viktor", "Horvat", "titan", "1034"),
        new(1035, "Umbra", "Selin", "Kaya", "umbra", "1035"),
        new(1036, "Vortex", "Diego", "Vargas", "vortex", "1036"),
        new(1037, "Willow", "Grace", "Adams", "willow", "1037"),
        new(1038, "Xenon", "Wei", "Zhang", "xenon", "1038"),
        new(1039, "Yeti", "Lars", "Holm", "yeti", "1039"),
        new(1040, "Zephyr", "Amara", "Okafor", "zephyr", "1040"),
        new(1041, "Atlas", "Milan", "Jovanović", "atlas", "1041"),
        new(1042, "Breeze", "Emma", "Visser", "breeze", "1042"),
        new(1043, "Cobra", "Rafael", "Lima", "cobra", "1043"),
        new(1044, "Drift", "Saga", "Nyberg", "drift", "1044"),
        new(1045, "Ember", "Aoife", "Byrne", "ember", "1045"),
        new(1046, "Flint", "Oskar", "Tamm", "flint", "1046"),
        new(1047, "Glitch", "Hana", "Dvořák", "glitch", "1047"),
        new(1048, "Halo", "Yusuf", "Demir", "halo", "1048"),
        new(1049, "Indigo", "Elena", "Popescu", "indigo", "1049"),
        new(1050, "Jaguar", "Mateo", "Ortiz", "jaguar", "1050"),
        new(1051, "Koala", "Ruby", "Walsh", "koala", "1051"),
        new(1052, "Lotus", "Linh", "Tran", "lotus", "1052"),
        new(1053, "Meteor", "Arjun", "Rao", "meteor", "1053"),
        new(1054, "Nebula", "Freya", "Olsen", "nebula", "1054"),
    ];

    public static Person Player(string login) => Players.Single(player => player.Login == login);
}
