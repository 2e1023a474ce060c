namespace Vitrail.Foundation.SceneParts;

/// <summary>A parallax backdrop that follows the camera. Three recycled tiles make it endless.</summary>
public sealed class CameraFollower : Component
{
    private const int Tiles = 3;

    private readonly List<Transform> tiles = [];
    private Camera camera = null!;
    private Vector3 lastPositionOfCamera,
        cachedOffset;

    /// <summary>From the camera to the backdrop. A change counts at once.</summary>
    public Vector3 offset { get; set; }

    /// <summary>The fraction of the camera's horizontal movement that the backdrop follows. Its tiles move as far again.</summary>
    public float rate { get; set; } = 0.9f;

    /// <summary>Set before the first frame, as the tile is.</summary>
    public bool infiniteScrolling { get; set; }
    public SceneObject? tileTemplate { get; set; }

    /// <summary>-1 for tiles as wide as the view.</summary>
    public float tileWidth { get; set; } = -1;

    protected override void OnStarted()
    {
        camera = Drawing.CameraOf(Owner.Layer) ?? throw new InvalidOperationException($"No camera sees \"{Owner}\"");
        lastPositionOfCamera = camera.Transform.Position;
        cachedOffset = offset;
        Transform.Position = lastPositionOfCamera + offset;
        if (tileWidth == -1)
            tileWidth = camera.ViewArea.Width;
        if (infiniteScrolling)
            LayTiles(tileTemplate!);
    }

    protected override void OnLateFrame()
    {
        var position = camera.Transform.Position;
        var way = ((position - lastPositionOfCamera) * rate) with { Y = 0 };
        Transform.Position += way + offset - cachedOffset;
        (lastPositionOfCamera, cachedOffset) = (position, offset);
        foreach (var tile in tiles)
            Scroll(tile, way);
    }

    private void LayTiles(SceneObject template)
    {
        for (var i = 0; i < Tiles; i++)
        {
            var tile = Templates.Instantiate(template, Owner);
            tile.Name = $"{template.Name}{i + 1}";
            tile.Transform.LocalPosition = new(tileWidth * (i - 1), 0);
            tiles.Add(tile.Transform);
        }
    }

    /// <summary>A tile that has left the view joins the row again at its other end.</summary>
    private void Scroll(Transform tile, Vector3 way)
    {
        tile.Position += way;
        var view = camera.ViewArea;
        if (tile.Position.X + tileWidth / 2 < view.Left)
            tile.Position += new Vector3(tileWidth * Tiles, 0);
        if (tile.Position.X - tileWidth / 2 > view.Right)
            tile.Position -= new Vector3(tileWidth * Tiles, 0);
    }
}
