using System.Threading.Tasks;
using Engine.UI;
using static Engine.UI.Kit;

namespace Engine;

/// <summary>One line of an album: the picture in small, or the sign of a folder, and the name.</summary>
internal sealed class AlbumRow : RowHolder
{
    public const float Height = 160;
    private const int Side = 128;

    private readonly Image _sign, _picture;
    private readonly Text _name;

    private AlbumRow(SceneObject root, Image sign, Image picture, Text name)
        : base(root) => (_sign, _picture, _name) = (sign, picture, name);

    public static AlbumRow Make(System.Action<AlbumEntry> choose)
    {
        var (sign, name) = (Sign(Icon.Folder, 64, Theme.Outline), Body("").FillWidth());
        var picture = Plate(Color.White, Corner.Tab).Over();
        var root = ListRow(Middle(sign, picture).Wide(Side).High(Side), name);
        var plate = root.Get<Image>()!;
        root.With(new ControlLook().Paint(Looks.Row, plate));
        var row = new AlbumRow(root, sign, picture, name);
        root.Add(new Button { TargetGraphic = plate }).Clicked.Add(() => choose((AlbumEntry)row.Item!));
        return row;
    }

    public void Show(AlbumEntry entry)
    {
        Item = entry;
        _name.Value = entry.Name;
        Take(null);
        _sign.Sprite = entry.IsFolder ? Icon.Folder : Icon.Camera;
        if (entry.IsFolder) return;
        Task.Run(() =>
        {
            // a finger flies past many pictures, and those it stops at are waited for
            if (!entry.Equals(Item)) return;
            var small = PictureFile.LoadThumbnail(entry.Path, Side);
            Stage.Post(() =>
            {
                // the row may show something else by now
                if (entry.Equals(Item) && _picture.IsAlive) Take(small);
                else small?.Dispose();
            });
        });
    }

    public void Take(Texture? small)
    {
        _picture.Sprite?.Texture?.Dispose();
        _picture.Sprite = small is null ? null : new Sprite(small);
        _picture.Host.Active = small is not null;
    }
}
