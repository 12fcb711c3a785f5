/*
 * Shows one folder of the album at a time and completes a task with the user's choice. Open builds
 * the pop-up and enters the album; going into a folder or back up also runs through Enter, which
 * lists the folder on a worker thread and posts the result to Show. Choosing a picture, closing
 * and going back end in Answer, which destroys the pop-up. _folder names the folder wanted now,
 * and _entries holds what the list's rows are bound to.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Threading.Tasks;
using Engine.UI;
using static Engine.UI.Kit;

namespace Engine;

/// <summary>The pop-up in which a picture is chosen.</summary>
internal sealed class AlbumView : Component, IBackHandler
{
    private const int AbovePopUps = 9000;

    /// <summary>
    /// Whoever awaits the choice continues elsewhere, not inside Answer before the pop-up is
    /// destroyed.
    /// </summary>
    private readonly TaskCompletionSource<PickedFile> _answer = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly List<AlbumRow> _rows = [];
    private readonly RecyclingList _list = List(AlbumRow.Height);
    private readonly Text _place = Caption("").FillWidth(), _hint = Strong("").Centered().Lines(3);
    private readonly Button _up = IconButton(Icon.Back);
    private List<AlbumEntry> _entries = [];
    private string _album = "", _folder = "";

    public static Task<PickedFile> Open(string folder)
    {
        // Enter compares paths as plain strings, and GetDirectoryName returns no trailing
        // separator. With "/data/Album/" left untrimmed, going up from "/data/Album/Trip" would
        // give "/data/Album" and not be recognised as the top.
        var view = new AlbumView { _album = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) };
        var close = IconButton(Icon.Close);
        close.Clicked.Add(() => view.Answer(PickedFile.Cancelled));
        view._hint.Over();
        var content = Column(Space.M, Row(Space.S, view._up, view._place), Layers(view._list, view._hint).FillHeight());
        var root = PopUp(Glass(), Sheet(Title("Choose a picture"), close, content)).Named("album").With(view);
        root.Get<Canvas>()!.SortingOrder = AbovePopUps;
        Stage.Current.Add(root);
        view.Enter(view._album);
        return view._answer.Task;
    }

    protected internal override void HandleWake()
    {
        _list.Spacing = Space.S;
        _list.MakeRow = _ =>
        {
            var row = AlbumRow.Make(Choose);
            _rows.Add(row);
            return row;
        };
        _list.BindRow = row => ((AlbumRow)row).Show(_entries[row.ItemIndex]);
        _up.Clicked.Add(() => Enter(Path.GetDirectoryName(_folder)!));
    }

    private void Choose(AlbumEntry entry)
    {
        if (entry.IsFolder) Enter(entry.Path);
        else Answer(new PickedFile(entry.Path));
    }

    private void Enter(string folder)
    {
        _folder = folder;
        // Keeps the user from climbing above the album.
        _up.Interactable = folder != _album;
        _place.Value = folder == _album ? "Album" : Path.Combine("Album", Path.GetRelativePath(_album, folder));
        // a folder on another machine may take its time
        Task.Run(() =>
        {
            var (entries, hint) = (new List<AlbumEntry>(), "No pictures here");
            try { entries = AlbumEntry.In(folder); }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                hint = "This folder cannot be opened";
            }
            Stage.Post(() => Show(folder, entries, hint));
        });
    }

    private void Show(string folder, List<AlbumEntry> entries, string hint)
    {
        // A slow listing may arrive after the user has moved on or closed the pop-up; only the
        // folder entered last may fill the list.
        if (!IsAlive || folder != _folder) return;
        // Must precede the list's reset, because binding a row looks up its index here.
        _entries = entries;
        _hint.Value = entries.Count == 0 ? hint : "";
        _list.Reset(entries.Count);
        _list.NormalizedPosition = default;
    }

    private void Answer(PickedFile file)
    {
        // Comes before Destroy: HandleDestroy offers a cancelled answer too, and the first result
        // stays.
        _answer.TrySetResult(file);
        Host.Destroy();
    }

    public void OnBack() => Answer(PickedFile.Cancelled);

    protected internal override void HandleDestroy()
    {
        // Disposes of the thumbnails the rows still hold.
        foreach (var row in _rows) row.Take(null);
        // the screen below may have gone, and the album with it
        _answer.TrySetResult(PickedFile.Cancelled);
    }
}
