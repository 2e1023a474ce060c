namespace Vitrail.Battle;

/// <summary>A behaviour tree as it is stored. The name identifies it: each name is parsed once a run.</summary>
public sealed class AIAsset(string name)
{
    public static readonly Vector2 DEFAULT_CANVAS_SIZE = new(2000, 2000);

    /// <summary>The tree's JSON, by lines.</summary>
    public string[] serializedData = [];
    public Rect canvasArea = new(0, 0, DEFAULT_CANVAS_SIZE.X, DEFAULT_CANVAS_SIZE.Y);

    /// <summary>The trees that its <see cref="AI.RunBehaviour"/> nodes run.</summary>
    public List<AssetIDPair> subtrees = [];

    public string Name { get; } = name;

    /// <summary>A new, linked instance; an empty tree when the data cannot be read.</summary>
    public BehaviourTree CreateRuntimeTree(float aggressiveValue)
    {
        var tree = AIUtils.DeserializeTreeRunTime(serializedData, Name) ?? new();
        tree.ReadOnly = true;
        tree.AggressiveValue = aggressiveValue;
        tree.OnAfterDeserialize(this);
        return tree;
    }

    public AIAsset? GetSubtreeAsset(string? id) => subtrees.Find(pair => pair.assetID == id)?.asset;

    public void SetSubtreeAsset(string? id, AIAsset? asset)
    {
        if (string.IsNullOrEmpty(id))
            return;
        if (subtrees.Find(pair => pair.assetID == id) is { } known)
            known.asset = asset;
        else
            subtrees.Add(new() { assetID = id, asset = asset });
    }

    /// <summary>Whether this is the other asset or runs it, at any depth.</summary>
    public bool Contains(AIAsset other)
    {
        var visited = new HashSet<AIAsset>();
        return Visit(this);

        bool Visit(AIAsset? asset) =>
            asset != null && visited.Add(asset) && (asset == other || asset.subtrees.Any(pair => Visit(pair.asset)));
    }

    public sealed class AssetIDPair
    {
        public AIAsset? asset;
        public string assetID;
    }
}
