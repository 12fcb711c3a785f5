/*
 * Builds the options screen: a header, the tablet's own settings on one side, and the cards for
 * players and posting on the other. AdminOptions makes one view and passes it to the helpers,
 * which create each control and store it in the view within the same expression. The controller
 * receives that same view, so a control that is not assigned here is still null when the ready
 * state binds it.
 */
using System;
using System.Linq;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class AdminOptionsLayout
{
    private const float DeckWidth = 420, AccountHeight = 216;

    [Scene("AdminOptions")]
    private static SceneObject AdminOptions()
    {
        var view = new AdminOptionsSceneView();
        return Screen<AdminOptionsSceneController>(c => c.View = view,
            ArenaHeader("Options", view.BtnBack = IconButton(Icon.Back)),
            Sides(Space.M, Tablet(view), Column(Space.M, Players(view), Posting(view))),
            Spacer()).With(view);
    }

    /// <summary>
    /// The deck names are listed in the order of OnDeckMap, because the ready state turns the
    /// chosen index back into a deck by that order. Sorting or filtering them here alone would save
    /// the wrong deck.
    /// </summary>
    private static SceneObject Tablet(AdminOptionsSceneView view) => Group("This tablet",
        Setting("Manual scoring", "Shows it in the administration menu", view.TglManualScoring = OnOff()),
        Setting("Automatic login", "Logs a new player in after signing up", view.TglAutoLogin = OnOff()),
        Setting("View mode", "Players see their profile and join no deck", view.TglViewMode = OnOff()),
        Setting("Default deck", "Where players wait after logging in",
            view.DrpDefaultOnDeck = Choice(Icon.Deck, [.. OnDeckExtensions.OnDeckMap.Select(static deck => deck.Key)]).Wide(DeckWidth)));

    private static SceneObject Players(AdminOptionsSceneView view) => Group("Players",
        Setting("PIN reset code", "Staff enter it on this tablet when a PIN is forgotten",
            view.BtnEditPasswordCode = Secondary(Icon.Edit, "Edit").Wide(SwitchWidth)));

    /// <summary>
    /// The profile and the text share one place, and the fixed height keeps the card's size
    /// whichever of them shows. The profile begins hidden and the button disabled until
    /// AdminOptionsGetFacebookAccount knows whether somebody is logged in.
    /// </summary>
    private static SceneObject Posting(AdminOptionsSceneView view) => Group("Posting results",
        Row(Space.M,
            Layers(view.FacebookProfile = SocialProfile().Hidden(), view.TxtNoAccount = Body("").In(Theme.MutedText)).FillWidth(),
            view.BtnLogin = Secondary("LogIn").Wide(SwitchWidth).Disabled()).High(AccountHeight));

    private static SceneObject Group(string name, params ReadOnlySpan<SceneObject?> settings) =>
        Column(Space.S, Inset(new Padding(0, Space.S, 0, 0), Strong(name)), SettingsCard(settings));
}
