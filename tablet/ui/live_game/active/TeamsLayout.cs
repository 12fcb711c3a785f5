using System;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The plates of a game's teams, which share the height of a panel.</summary>
internal static class TeamsLayout
{
    private const int MostHighPlates = 3, MostWithoutScrolling = 6;

    /// <param name="makeTeam">Is told whether the plate has to be low.</param>
    public static TeamsLists Lists(Func<bool, EditableTeamInfoView> makeTeam) => Layers().FillHeight().Add(new TeamsLists(count =>
    {
        var teams = Enumerable.Range(0, count).Select(_ => makeTeam(count > MostHighPlates)).ToList();
        var list = count > MostWithoutScrolling
            ? Scroll(Space.M, [.. teams]).Host
            : Column(Space.L, [.. teams.Select(static team => team.Host.SharingHeight())]);
        return list.Add(new TeamsListView { LstOfTeams = teams });
    }));

    /// <summary>The mark stands beside the name, where a winner gets its trophy.</summary>
    public static T Team<T>(T view, bool isLow, SceneObject? mark = null) where T : EditableTeamInfoView
    {
        view.EditPart = Column(12, view.TxtCaption = Caption("Set score"), view.InptScore = ScoreField().Host.Add(new ScoreInput()));
        view.TxtCaption.Host.Active = !isLow;
        view.ImgTrophy = Sign(Icon.Trophy, Measure.IconL).Hidden();
        var plate = TeamPlate(Theme.Control, out var name, out var score, view.EditPart, isLow, view.ImgTrophy, mark);
        (view.ImgTittle, view.TxtName, view.TxtScore) = (plate.Get<Image>()!, name, score);
        if (isLow) name.ShrinkTo(TextStyle.Caption);
        return plate.Add(view);
    }
}
