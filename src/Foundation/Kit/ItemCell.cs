namespace Vitrail.Foundation;

/// <summary>Fills the parts of a <c>Kit.Cell</c>.</summary>
public sealed class ItemCell : Component
{
    private const int MaxStars = 6;

    [Child]
    public Shape frame;

    [Child]
    public Sprite sp_icon;

    [Child]
    public Label lb_level;

    [Child]
    public SceneObject stars;

    [Child]
    public SceneObject wg_select;

    [Child]
    public SceneObject wg_lock;

    [Child]
    public SceneObject sp_notify;

    public bool IsSelected
    {
        get => wg_select.Active;
        set => wg_select.Active = value;
    }
    public bool IsNew
    {
        get => sp_notify.Active;
        set => sp_notify.Active = value;
    }
    public bool IsLocked
    {
        get => wg_lock.Active;
        set => wg_lock.Active = value;
    }

    /// <summary>From common (1) to the rarest (6).</summary>
    public void Show(string icon, int rarity, string level = "", int starCount = 0)
    {
        var color = Look.Rarity(rarity);
        frame.Form = new CellForm(color);
        sp_icon.SpriteName = icon;
        sp_icon.Accent = Color.Lerp(color, Color.White, 0.25f);
        lb_level.Text = level;
        ShowStars(Math.Clamp(starCount, 0, MaxStars));
    }

    /// <summary>An empty place.</summary>
    public void Clear() => Show("", 1);

    private void ShowStars(int count)
    {
        while (stars.Children.Count < count)
            SceneObject.Create("star", stars).Add(new Shape(new DiamondForm(Look.Gold), 8, 10));
        for (var i = 0; i < stars.Children.Count; i++)
            stars.Children[i].Active = i < count;
        // Many stars move together, so that the level has room.
        stars.Get<Grid>()!.CellWidth = count > 3 ? 8 : 10;
        stars.Get<Grid>()!.Reposition();
    }
}
