/*
 * Builds both editor pages and, on the way, stores the parts that the commands work with in the
 * view. Editor lays the team page and the hidden offer page over each other. Both get their list
 * from Players, which makes its rows with Player; isOffer matters only there, where it ties the
 * card to its tick.
 */
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The layout of the team editor, for the two screens that hold it.</summary>
internal static class EditTeamLayout
{
    /// <summary>
    /// The gap is taken out of the row's own height: 188 less 12 leaves 176 for the card.
    /// </summary>
    private const float RowHeight = 188, RowGap = 12, PictureSize = 136, IndexWidth = 88, TitleHeight = 280, ActionWidth = 312;
    /// <summary>
    /// Two lines of 88 make 176, which fits into the TitleHeight of 280.
    /// </summary>
    private static readonly TextStyle TitleLines = TextStyle.DisplayS with { LineHeight = 88 };

    /// <summary>
    /// The arguments are evaluated first, so the view has its parts before With attaches it.
    /// </summary>
    public static SceneObject Editor(ManualScoringGameEditTeamView view) =>
        Layers(view.EditTeamContainer = Team(view), view.AddVelkanContainer = Offer(view).Hidden()).With(view);

    private static SceneObject Team(ManualScoringGameEditTeamView view)
    {
        // Two lines, because EditTeamCommand writes the player count and the name with a line
        // break between them. The label has to exist before the tint below, which takes it as an
        // ink to recolour with the plate.
        view.TitleText = Label("", TitleLines).Lines(2);
        view.TitleImage = new TeamTint(view.TitleText);
        return Page(
            Header("Manual scoring"),
            view.TitleImage.Behind(Row(0, view.TitleText.FillWidth()).Padded(new Padding(Space.Xl, 0)).High(TitleHeight)),
            Captioned("Team name", view.TeamName = Field().Named("team name").High(Measure.ControlL)),
            view.AddButtons = Row(Space.M,
                view.AddPlayerButton = Secondary(Icon.Plus, "Add player").Large().FillWidth(),
                view.AddVelkanButton = Secondary(Icon.PlayerAdd, "Add Velkan").Large().FillWidth()),
            view.EditTeamScroll = Players(isOffer: false),
            BottomBar(
                view.CancelButton = Quiet("Cancel").OnBackKey(),
                view.SaveButton = Primary(Icon.Check, "Save").Wide(ActionWidth)));
    }

    /// <summary>
    /// The loading sign, the fault and the list share one space, and of these three only the fault
    /// starts hidden.
    /// </summary>
    private static SceneObject Offer(ManualScoringGameEditTeamView view) => Page(
        Header("Add Velkan"),
        Tabs(view.VelkanTab = Tab("Velkans", Icon.Player), view.OnDeckTab = Tab("On deck", Icon.Deck)),
        view.InputSearch = SearchField(),
        Layers(
            view.LoadingFader = Loading(),
            view.LoadingFault = Offline("These players can not be loaded").Hidden(),
            view.AddVelkanScroll = Players(isOffer: true)).Fill(),
        BottomBar(
            view.AddVelkanCancelButton = Quiet("Cancel").OnBackKey(),
            view.AddVelkanSaveButton = Primary(Icon.Check, "Save").Wide(ActionWidth)));

    private static ManualGameEditTeamScrollAdapter Players(bool isOffer)
    {
        var (list, nobody) = (List(RowHeight), Empty(Icon.Players, "No players").Over().Hidden());
        // The sign lies in the list's host, and the adapter gets the same object as NoPlayers, so
        // UpdateList can show it when the count is 0.
        nobody.SetParent(list.Host);
        // The template is a function and not a finished row: the adapter calls it for each holder
        // it creates, so no two holders share a renderer.
        return list.Host.Add(
            new ManualGameEditTeamScrollAdapter { NoPlayers = nobody, Params = new() { ItemTemplate = () => Player(isOffer) } });
    }

    private static ManualGameEditPlayerItemRenderer Player(bool isOffer)
    {
        // Made first so that the parts can be assigned to it, and added last, because its OnStart
        // listens to them.
        var row = new ManualGameEditPlayerItemRenderer();
        var card = ListRow(
            row.IndexText = Title("").In(Theme.MutedText).Centered().ShrinkTo(TextStyle.Caption).Wide(IndexWidth),
            row.Toggle = Checkbox(),
            row.ProfileImage = Avatar(PictureSize, Corner.Tab).Host.Add<ProfileImage>(),
            row.Name = Heading("").FillWidth(),
            row.NameInputField = Field().Named("player name").FillWidth().Hidden(),
            row.EditNameButton = IconButton(Icon.Edit),
            row.DeleteButton = IconButton(Icon.Trash)).Padded(new Padding(Space.S, 0));
        row.NameInputField.SelectsWhole = true;
        row.DeleteButton.Sign!.Color = Theme.MutedText;
        // A team row has a toggle too, but the renderer hides it while the player is not
        // Selectable.
        return Inset(new Padding(0, 0, 0, RowGap), isOffer ? card.Ticks(row.Toggle, Looks.Row) : card).Add(row);
    }
}
