/*
 * Keeps the ordered children of a node, lets callers edit that order, and stops children that are
 * still running when the node itself exits.
 */
using System.Runtime.InteropServices;
using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

/// <summary>A node with an ordered list of children.</summary>
public abstract class Composite : ParentNode
{
    /// <summary>
    /// Order 1 writes the children after the members of default order 0.
    /// </summary>
    [JsonPropertyOrder(1)]
    public List<AINode> children = [];

    public int ChildCount => children.Count;

    /// <summary>
    /// A view of the list's own storage, so the list must not grow or shrink while the span is in
    /// use.
    /// </summary>
    protected override ReadOnlySpan<AINode> Children => CollectionsMarshal.AsSpan(children);

    public AINode? GetChild(int index) => children.ElementAtOrDefault(index);

    public void AddChild(AINode? child) => InsertChild(children.Count, child);

    public void InsertChild(int index, AINode? child)
    {
        if (child != null)
            children.Insert(index, child);
    }

    public void RemoveChild(AINode child) => children.Remove(child);

    public void RemoveChild(int index)
    {
        if (index >= 0 && index < children.Count)
            children.RemoveAt(index);
    }

    public void RemoveAllChildren() => children.Clear();

    public void MoveChildPriorityUp(int index) => MoveChildPriorityDown(index - 1);

    /// <summary>
    /// Swaps the child with the next one. Of three children, 0 and 1 can move down; 2 and -1 are
    /// ignored, which also covers moving child 0 up.
    /// </summary>
    public void MoveChildPriorityDown(int index)
    {
        if (index >= 0 && index < children.Count - 1)
            children.Reverse(index, 2);
    }

    protected override void OnExit(AIAgent agent)
    {
        foreach (var child in children)
            child.ForceExit(agent);
    }
}
