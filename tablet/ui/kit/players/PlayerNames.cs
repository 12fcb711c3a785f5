/*
 * Builds three lines of text and signs for a player's row and regroups them for a wide or a narrow
 * one. The constructor makes the lines once, in the wide grouping, and hands the level's parts to
 * the Level component, which sits on Root. Arrange then moves the same objects between the lines,
 * so references to them stay valid.
 */
using Engine;
using Engine.UI;
using Velkan.UI.Profile.Components;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The layout of what a row says about its player: nickname, signs, full name and level.</summary>
public sealed class PlayerNames
{
    private static readonly TextStyle LevelStyle = new(34, 44, 700);
    private static readonly TextStyle NarrowNickname = new(38, 42, 600), SmallestNarrowNickname = NarrowNickname with { Size = 30 };
    private static readonly Color UpsellsAllowed = Color.FromBytes(255, 252, 0);

    private readonly SceneObject _firstLine, _secondLine, _thirdLine;

    public PlayerNames()
    {
        Level.TxtLevel = Label("", LevelStyle);
        Level.TxtLevel.KeepsWidth = true;
        Root = Column(0,
            _firstLine = Row(Space.S, Nickname, MemberSign, PackageSign),
            _secondLine = Row(Space.S, FullName),
            _thirdLine = Row(Space.S,
                Level.TxtLevel,
                Level.SldrXpProgess = Progress(12, Theme.Text).Wide(120),
                Level.TxtExperiance = Caption(""))).FillWidth().With(Level);
    }

    public SceneObject Root { get; }
    public Text Nickname { get; } = Heading("");
    public Text FullName { get; } = Caption("");
    public Image MemberSign { get; } = Sign(Icon.Crown, 40, Theme.MutedText);
    public Image PackageSign { get; } = Sign(Icon.Package, 40, UpsellsAllowed);
    public ProfileSceneLevelView Level { get; } = new();

    /// <summary>In a narrow row the nickname has the whole width and two lines: it is what tells players apart.</summary>
    public void Arrange(bool isNarrow)
    {
        Nickname.Lines(isNarrow ? 2 : 1).ShrinkTo(isNarrow ? SmallestNarrowNickname : TextStyle.Caption)
            .Style = isNarrow ? NarrowNickname : TextStyle.Heading;
        // The narrow layout hides the third line, so the level moves to the second; left behind,
        // it would vanish with the experience bar.
        Level.TxtLevel.Host.SetParent(isNarrow ? _secondLine : _thirdLine);
        // An index counts among siblings, so it is set after the move: the level then leads the
        // full name or the experience bar.
        Level.TxtLevel.Host.SiblingIndex = 0;
        MemberSign.Host.SetParent(isNarrow ? _secondLine : _firstLine);
        PackageSign.Host.SetParent(isNarrow ? _secondLine : _firstLine);
        _secondLine.Get<HorizontalLayoutGroup>()!.Spacing = isNarrow ? Space.Xs : Space.S;
        _thirdLine.Active = !isNarrow;
    }
}
