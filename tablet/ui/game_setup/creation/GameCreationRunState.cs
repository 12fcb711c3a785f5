/*
 * Runs the form once the game types are known. OnStart fills the three dropdowns from the model
 * and restores the category and type remembered in the admin cache, and the deck kept by the
 * controller. After that each change goes into the model, whose SetChanged makes the view redraw,
 * and into the cache or the controller, so that it outlives this state. Create asks for the lobby
 * settings of the chosen type and opens the lobby with the answer.
 */
using System;
using System.Linq;
using Engine.UI;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator chooses a game type and the players for it.</summary>
public sealed class GameCreationRunState : GameCreationState
{
    /// <summary>
    /// Holds the request for lobby settings. It is cleared when another type is chosen and ended
    /// with the state.
    /// </summary>
    private readonly Lifetime _request = new();

    private static string? CachedSelectedGameCategoryId
    {
        get => AppCache.Instance.Admin!.SelectedGameCategoryId;
        set => AppCache.Instance.Admin!.SelectedGameCategoryId = value;
    }

    private static string? CachedSelectedGameTypeId
    {
        get => AppCache.Instance.Admin!.SelectedGameTypeId;
        set => AppCache.Instance.Admin!.SelectedGameTypeId = value;
    }

    private GameCreationModel Model => Controller.Model!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        AtRelease(_request.End);
        Listen(View.BtnCreate.Clicked, OnCreateClick);
        // The order matters: the remembered category decides which types are listed, and the
        // remembered type is then looked up in that list. The dropdowns are listened to only
        // afterwards, so that filling them is not taken for a choice by the operator.
        SetCategoryDropdownOptions();
        SetCachedGameCategoryType();
        SetDropdownOptions();
        SetCachedGameType();
        SetDeckDropdownOptions();
        Listen(View.DrpGameTypes.ValueChanged, OnDrpOptionChanged);
        Listen(View.DrpGameCategories.ValueChanged, OnDrpCategoriesOptionChanged);
        Listen(View.DrpDeckTypes.ValueChanged, OnDrpDeckOptionsChanged);
        Model.SetChanged();
    }

    private void SetCategoryDropdownOptions()
    {
        View.DrpGameCategories.ClearOptions();
        // "All" takes place 0, so a category stands one place further on than in
        // LstGameCategories.
        View.DrpGameCategories.AddOptions([new DropdownOption("All"), .. Model.LstGameCategories.Select(CreateGameCategoryOptionData)]);
    }

    private void SetCachedGameCategoryType()
    {
        if (CachedSelectedGameCategoryId is not { } id) return;
        var remembered = Model.LstGameCategories.FindIndex(category => category.Id == id);
        // A category that is gone takes the remembered type with it. One found at place 2 of the
        // list is entry 3 of the dropdown.
        if (remembered < 0) (CachedSelectedGameCategoryId, CachedSelectedGameTypeId) = (null, null);
        else View.DrpGameCategories.Value = Model.CurrentGameCategoryTypeIndex = remembered + 1;
    }

    private DropdownOption CreateGameCategoryOptionData(GameCategoryType category) => new(category.Name,
        category.GameCategorySpecificationType == GameCategorySpecificationType.Premium ? View.DrpGameCategories.ItemPicture : null);

    /// <summary>Begins with the first type of the category.</summary>
    private void SetDropdownOptions()
    {
        Model.FilterGamesByCategory();
        // Already 0 before the dropdown is refilled, so OnDrpOptionChanged ignores a change to 0
        // that comes from the refill.
        Model.CurrentGameTypeIndex = 0;
        ClearAndSetDrpGameTypes();
    }

    private void ClearAndSetDrpGameTypes()
    {
        // without the entries before, which would make the first of the new ones look like a choice
        View.DrpGameTypes.ClearOptions();
        View.DrpGameTypes.AddOptions(Model.FilteredGameTypes.Select(CreateGameTypeOptionData));
        if (Model.FilteredGameTypes.Count == 0) View.DrpGameTypes.Caption = "No games here";
    }

    private static DropdownOption CreateGameTypeOptionData(GameType type) => new(type.Name);

    private void SetCachedGameType()
    {
        if (CachedSelectedGameTypeId is not { } id) return;
        if (!Model.LstGameTypes.Exists(type => type.Id == id))
        {
            CachedSelectedGameTypeId = null;
            return;
        }
        // A type that the arena still has may be missing from the chosen category; FindIndex then
        // gives -1, and the first entry is taken instead.
        View.DrpGameTypes.Value = Model.CurrentGameTypeIndex = Math.Max(0, Model.FilteredGameTypes.FindIndex(type => type.Id == id));
    }

    private void SetDeckDropdownOptions()
    {
        View.DrpDeckTypes.ClearOptions();
        View.DrpDeckTypes.AddOptions([new("None"), .. OnDeckExtensions.OnDeckMap.Select(deck => new DropdownOption(deck.Key))]);
        // While decks are locked the model gets none, but the controller keeps its DeckId.
        var chosen = View.DrpDeckTypes.Interactable ? Controller.DeckId : null;
        // Without a deck nothing matches, and -1 + 1 selects "None"; the first deck of the map
        // gives 0 + 1.
        View.DrpDeckTypes.Value = OnDeckExtensions.OnDeckMap.ToList().FindIndex(deck => (int)deck.Value == chosen) + 1;
        Model.CurrentDeckIndex = chosen;
    }

    private void OnDrpOptionChanged(int index)
    {
        if (index == Model.CurrentGameTypeIndex) return;
        Model.CurrentGameTypeIndex = index;
        DropSettings();
        Model.SetChanged();
        CachedSelectedGameTypeId = Model.CurrentGameType?.Id;
    }

    private void OnDrpCategoriesOptionChanged(int index)
    {
        Model.CurrentGameCategoryTypeIndex = index;
        SetDropdownOptions();
        DropSettings();
        Model.SetChanged();
        CachedSelectedGameCategoryId = Model.CurrentGameCategoryType?.Id;
        CachedSelectedGameTypeId = Model.CurrentGameType?.Id;
    }

    private void OnDrpDeckOptionsChanged(int index)
    {
        // Kept in the controller too, because GameCreationInitState makes a new model whenever it
        // loads the types again. Entry 0 is "None", so entry 1 is place 0 of the map.
        Controller.DeckId = Model.CurrentDeckIndex = index == 0 ? null : (int)OnDeckExtensions.OnDeckMap[index - 1].Value;
        Model.SetChanged();
    }

    private void OnCreateClick()
    {
        SetInteractible(false);
        var type = Model.CurrentGameType!;
        CachedSelectedGameTypeId = type.Id;
        // The type is captured here, so the lobby opens with the one whose settings were asked
        // for.
        _request.When(CorranGateway.Instance.Games.GetGameLobbySettings(type.Id),
            response => OnGetGameLobbySettingsSuccess(type, response), OnUnanswered);
    }

    /// <summary>Those on their way are of a type that is no longer chosen.</summary>
    private void DropSettings()
    {
        // Only the back button is set here, since the SetChanged that follows in both callers lets
        // the view set the create button.
        _request.Clear();
        View.BtnBack.Interactable = true;
    }

    private void OnGetGameLobbySettingsSuccess(GameType type, GetGameLobbySettingsResponse response)
    {
        // The deck is read when the answer arrives, so one chosen during the request still counts.
        if (response.Error is not null) OnRefused();
        else Controller.LoadScene(typeof(GameLobbyController), new GameLobbyController.Params(type, Model.CurrentDeckIndex, response));
    }
}
