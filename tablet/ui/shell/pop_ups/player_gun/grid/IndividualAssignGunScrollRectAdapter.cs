/*
 * Lays armories out as one flat list of cells for a recycling grid and keeps the ticked gun.
 * ResetData takes the armories and the selection, and BuildCells turns them into cells, again
 * whenever the number of cells per line changes. The grid then calls back to make and bind its
 * lines and cells, which look up their content in the flat list by index. A tick by hand updates
 * the selection, refreshes the grid and is then reported through SelectedGunIdChanged.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>Shows guns armory by armory in a grid, with at most one of them ticked.</summary>
public sealed class IndividualAssignGunScrollRectAdapter : TrvComponent
{
    private readonly RecyclingGrid _grid;
    /// <summary>
    /// Kept so that the cells can be laid out again for another line width without asking the
    /// caller.
    /// </summary>
    private List<IndividualAssignArmoryModel> _categories = [];
    private List<ArmoryGunItemModel> _cells = [];
    private int? _selectedGunId;

    public IndividualAssignGunScrollRectAdapter(RecyclingGrid grid, Func<IndividualAssignArmoryRenderer> makeLine)
    {
        _grid = grid;
        grid.MakeLine = makeLine;
        grid.MakeCell = MakeCell;
        grid.BindCell = UpdateCellViewsHolder;
        grid.BindLine = UpdateViewsHolder;
        // else every refill would measure the lines anew, and move those in sight
        grid.SizeOf = line => FirstCellOf(line).CellType == CellType.IN_ROW_SEPARATING_CATEGORIES
            ? IndividualAssignArmoryRenderer.HeaderHeight
            : GunCell.Height;
        grid.CellsPerLineChanged += BuildCells;
    }

    /// <summary>The operator ticked a gun, or unticked it.</summary>
    public Signal<int?> SelectedGunIdChanged { get; } = new();

    public SceneObject NoGuns { get; init; } = null!;

    public void ResetData(List<IndividualAssignArmoryModel> categories, int? selectedGunId)
    {
        (_categories, _selectedGunId) = (categories, selectedGunId);
        NoGuns.Active = categories.Count == 0;
        BuildCells();
    }

    /// <summary>
    /// Each armory takes whole lines: one line of blank cells for its name, then its guns, then
    /// blanks up to the end of the line. With 4 cells per line, 6 guns give 4 + 6 + 2 = 12 cells,
    /// or 3 lines; an armory without free guns gives just its name line. Needs at least one cell
    /// per line.
    /// </summary>
    private void BuildCells()
    {
        var perLine = _grid.CellsPerLine;
        var cells = new List<ArmoryGunItemModel>();
        foreach (var armory in _categories)
        {
            cells.AddRange(Enumerable.Repeat(new ArmoryGunItemModel(CellType.IN_ROW_SEPARATING_CATEGORIES, armory), perLine));
            cells.AddRange(armory.CreateGunModels());
            while (cells.Count % perLine != 0) cells.Add(new ArmoryGunItemModel(CellType.FOR_ROW_COMPLETION, armory));
        }
        // The grid's callbacks index this list, so it is replaced before the grid learns the new
        // count.
        _cells = cells;
        _grid.ResetCells(cells.Count, keepVelocity: true);
    }

    private ArmoryGunItemRenderer MakeCell()
    {
        var cell = new ArmoryGunItemRenderer(new GunCell());
        Listen(cell.GunSelectionChanged, OnGunSelected);
        return cell;
    }

    private void UpdateCellViewsHolder(CellHolder cell) => ((ArmoryGunItemRenderer)cell).Show(_cells[cell.ItemIndex], _selectedGunId);

    private void UpdateViewsHolder(CellRowHolder line) => ((IndividualAssignArmoryRenderer)line).Show(FirstCellOf(line.ItemIndex));

    /// <summary>
    /// The first cell can speak for its whole line because BuildCells starts every armory on a new
    /// line, so no line mixes two armories or a name with guns.
    /// </summary>
    private ArmoryGunItemModel FirstCellOf(int line) => _cells[line * _grid.CellsPerLine];

    /// <summary>
    /// With 5 ticked, ticking 7 stores 7, and the refresh lets cells in sight compare themselves
    /// with it, which unticks 5. Cells are set without notifying, so this does not come back here.
    /// </summary>
    private void OnGunSelected(int gunId, bool isSelected)
    {
        _selectedGunId = isSelected ? gunId : null;
        _grid.Refresh();
        SelectedGunIdChanged.Raise(_selectedGunId);
    }
}
