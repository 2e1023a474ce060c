namespace Vitrail.Engine;

/// <summary>Fills the parts of a cell, see <see cref="Kit.Cell"/>.</summary>
public sealed class ItemCell : Component
{
    private const int MaxStars = 6;

    [Child]
    public Shape frame = null!;

    [Child]
    public Sprite sp_icon = null!;

    [Child]
    public Label lb_level = null!;

    [Child]
    public SceneObject stars = null!;

    [Child]
    public SceneObject wg_select = null!;

    [Child]
    public SceneObject wg_lock = null!;

    [Child]
    public SceneObject sp_notify = null!;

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

/// <summary>The frame of a thing in the colour of its rarity, with a dark bed for its icon.</summary>
public sealed record CellForm(Color Rarity) : Form
{
    private static readonly Color Rim = Color.Parse("241a40"),
        Bed = Color.Parse("1d1535");

    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var corner = MathF.Min(width, height) * 0.095f;
        var rim = MathF.Min(width, height) * 0.08f;
        yield return Gem(Octagon(width, height, corner), Color.Lerp(Rarity, Rim, 0.35f), 0.45f, rim, rim, 2.6f);
        yield return Plain(Octagon(width, height, corner, rim * 1.12f), Color.Lerp(Rarity, Bed, 0.72f));
    }
}
