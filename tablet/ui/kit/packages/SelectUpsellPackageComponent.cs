using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Lets the operator choose one of the arena's packages of extras.</summary>
public sealed class SelectUpsellPackageComponent : TrvComponent
{
    private const int LoadingView = 0, CardsView = 1;

    private List<SelectUpsellPackageItemRenderer>? _items;
    private int? _defaultUpsellPackage;
    private IUpsellPackageService? _service;

    /// <summary>The operator chose a package, or none.</summary>
    public Signal<int?> UpsellPackageSelected { get; } = new();

    public Func<SelectUpsellPackageItemRenderer> MakeCard { get; set; } = null!;
    public SceneObject Container { get; set; } = null!;

    /// <summary>Decides whether a chosen package can be given back.</summary>
    public ToggleButtonGroup SelectionGroup { get; set; } = null!;

    /// <summary>Something to look at while loading, and the cards.</summary>
    public TrvViewStack ViewStack { get; set; } = null!;

    /// <summary>For whom the package is, where that is a single player.</summary>
    public int? PlayerId { get; set; }

    /// <summary>The application's own, unless a screen has another.</summary>
    public IUpsellPackageService Service
    {
        get => _service ??= AppController.Instance.Admin.UpsellPackageService;
        set => _service = value;
    }

    /// <summary>Setting it raises nothing and may come before the packages do.</summary>
    public int? SelectedPackageId
    {
        get => _items?.Find(static item => item.IsSelected)?.Package?.Id;
        set
        {
            _defaultUpsellPackage = value;
            UpdateSelection();
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        ViewStack.SelectedIndex = LoadingView;
        Load();
        Listen(SelectionGroup.ValueChanged, OnPackageSelected);
    }

    private void Load() => Service.GetUpsellPackages(Lifetime.Guard<List<UpsellPackage>?>(Generate));

    private void Generate(List<UpsellPackage>? packages)
    {
        if (packages is null) StartRoutine(RepeatedRequest.AfterPause(Load));
        foreach (var item in _items ?? [])
        {
            SelectionGroup.UnregisterToggle(item.Toggle);
            item.Host.Destroy();
        }
        _items = [];
        ViewStack.SelectedIndex = CardsView;
        foreach (var package in packages?.Where(IsOffered) ?? []) AddCard(package);
        UpdateSelection();
    }

    /// <summary>An empty package only counts when the player has it, or had it before the operator chose another.</summary>
    private bool IsOffered(UpsellPackage package) => package.Id == _defaultUpsellPackage || package.Upsells.Count > 0
        || (PlayerId is { } playerId && package.Id == Service.GetAssignedPackageId(playerId));

    private void AddCard(UpsellPackage package)
    {
        var card = MakeCard();
        card.Model = new SelectUpsellPackageItemModel(package);
        card.Host.SetParent(Container);
        SelectionGroup.RegisterToggle(card.Toggle, isOn: false);
        _items!.Add(card);
    }

    private void UpdateSelection()
    {
        if (_items is null) return;
        var chosen = _defaultUpsellPackage is { } id ? _items.Find(item => item.Package?.Id == id) : null;
        SelectionGroup.SelectToggle(chosen?.Toggle);
    }

    private void OnPackageSelected(ToggleButton toggle, bool isOn) =>
        UpsellPackageSelected.Raise(isOn ? _items?.Find(item => item.Toggle == toggle)?.Package?.Id : null);
}
