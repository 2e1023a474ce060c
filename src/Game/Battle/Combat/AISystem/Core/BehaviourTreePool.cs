namespace Vitrail.Battle;

/// <summary>The tree instances that a battle prepares before it starts, by AI tag. It never grows.</summary>
public sealed class BehaviourTreePool
{
    private readonly Dictionary<string, List<Element>> cacheByAITag = [];

    /// <param name="tree">Null for a tag without a tree.</param>
    public void Add(string tag, BehaviourTree? tree) => cacheByAITag.GetOrAdd(tag).Add(new(tree));

    public Element Obtain(string tag) => TryObtain(tag) ?? throw new InvalidOperationException($"The pool has no free tree of tag {tag}");

    /// <summary>The first free element of the tag, or null.</summary>
    public Element? TryObtain(string tag)
    {
        var element = cacheByAITag.GetValueOrDefault(tag)?.Find(each => !each.Active);
        element?.Active = true;
        return element;
    }

    /// <summary>The tree keeps its state; the next agent clears it when it starts.</summary>
    public void Return(Element element) => element.Active = false;

    public sealed class Element(BehaviourTree? tree)
    {
        public BehaviourTree? Tree { get; } = tree;
        public bool Active { get; internal set; }
    }
}
