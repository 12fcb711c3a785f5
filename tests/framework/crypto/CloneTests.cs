/*
 * Checks deep copies made by CloneUtils.Clone and the copying of members between unrelated types.
 * Team is a plain object graph with a cycle, while Game is a model in which attributes decide what
 * is kept. Source and Target share member names but not all types.
 */
using System;
using System.Collections.Generic;
using System.Runtime.Serialization;
using System.Xml.Serialization;
using Trevano.Core;
using Trevano.Data.Serialization;
using Trevano.Utils;
using Xunit;

namespace Crypto;

public class CloneTests
{
    /// <summary>
    /// Record equality includes the declared fields, and lists and dictionaries compare by
    /// reference, so a copied Team does not equal its original.
    /// </summary>
    private sealed record Team(string Name, List<Team?> Rivals)
    {
        public readonly Dictionary<Team, int> Points = [];
        [NonSerialized] public int Seen = 1;
    }

    [Fact]
    public void A_copy_has_the_same_shape_and_shares_nothing()
    {
        var red = new Team("Red", [null]);
        // Red appears twice here and refers back to blue through Points. The copy must hold one
        // new red in both places, and that red must point to the copied blue.
        var blue = new Team("Blue", [red, red]);
        red.Points[blue] = 3;

        var copy = CloneUtils.Clone(blue)!;

        Assert.Equal("Blue", copy.Name);
        Assert.NotSame(red, copy.Rivals[0]);
        Assert.Same(copy.Rivals[0], copy.Rivals[1]);
        Assert.Null(copy.Rivals[0]!.Rivals[0]);
        // The original holds 1. The copy has 0, so the field was not copied and its initialiser
        // did not run either.
        Assert.Equal(0, copy.Seen);
        var (rival, points) = Assert.Single(copy.Rivals[0]!.Points);
        Assert.Same(copy, rival);
        Assert.Equal(3, points);
        // Delegates cannot be cloned; a list holding one is refused.
        Assert.Throws<SerializationException>(() => CloneUtils.Clone<object>(new List<Action> { () => { } }));
    }

    public enum State { New, Open }

    public sealed class Game : DomainObject
    {
        [SerializableField(3), XmlElement] public State State;
        /// <summary>
        /// The ignoring attribute wins over the field number, so the 1 set in the test comes back
        /// as 0, just like Unmarked.
        /// </summary>
        [SerializableField(4), XmlIgnore] public int Ignored;
        [XmlElement] public string? Name;
        [XmlElement] public SerializableDictionary<State, SerializableList<int>> Scores = [];
        public int Unmarked;

        public Game() { }

        /// <summary>
        /// Serialisation finds this constructor by its signature through reflection, so it can be
        /// private and has no direct caller.
        /// </summary>
        private Game(SerializationInfo info, StreamingContext context) : base(info, context) { }
    }

    [Fact]
    public void A_model_keeps_only_its_marked_fields()
    {
        var game = new Game { State = State.Open, Ignored = 1, Unmarked = 1 };
        game.Scores[State.Open] = [1, 2];
        // A null observer as a probe: had it come along into the copy, the closing SetChanged
        // would run into it.
        game.AddObserver(null!);

        var copy = CloneUtils.Clone(game)!;

        Assert.Equal((game.Id, State.Open, null, 0, 0), (copy.Id, copy.State, copy.Name, copy.Ignored, copy.Unmarked));
        Assert.Equal([1, 2], copy.Scores[State.Open]);
        Assert.NotSame(game.Scores[State.Open], copy.Scores[State.Open]);
        copy.SetChanged();
    }

    private sealed class Source
    {
        public int Score = 5;
        public string Name = "a";
        public int Rank { get; set; } = 2;
    }

    public sealed class Target
    {
        public int Score;
        public int Name = 1;
        public int Rank { get; set; }
    }

    [Fact]
    public void Members_of_the_same_name_and_type_are_copied()
    {
        var target = new Target();
        CloneUtils.ApplyAvailableFields(target, new Source());
        // Score matches in name and type and becomes 5. Name is a string on one side and an int on
        // the other, so it stays 1. Rank is a property and stays 0 until the second call.
        Assert.Equal((5, 1, 0), (target.Score, target.Name, target.Rank));
        CloneUtils.ApplyAvailableProperties(target, new Source());
        Assert.Equal(2, target.Rank);
    }
}
