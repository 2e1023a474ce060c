using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

/// <summary>A node with one child, or none.</summary>
public abstract class Decorator : ParentNode
{
    [JsonPropertyOrder(1)]
    public AINode? child;

    protected override ReadOnlySpan<AINode> Children => child == null ? [] : new(in child);

    public AINode? GetChild() => child;

    public void SetChild(AINode? node) => child = node;

    /// <summary>Runs the child, resetting it first if it has finished; null without a child.</summary>
    protected NodeStatus? RerunChild(AIAgent agent, float dt)
    {
        if (child?.Status is NodeStatus.Success or NodeStatus.Failure)
            child.OnReset();
        return child?.Run(agent, dt);
    }

    /// <summary>The node's name, or what its first service does; null when neither gives a title.</summary>
    protected string? NameOrServiceTitle() =>
        !string.IsNullOrEmpty(Name)
            ? Name
            : Services.FirstOrDefault() switch
            {
                SetStateService state => $"Set {state.stateName} {state.stateDuration}",
                DecreaseCooldownWhenBeHitService decrease => decrease.Title,
                SetValueIntService set => $"Set {set.key}({set.value})",
                SetPhaseService set => $"Set {set.phase}",
                _ => null,
            };
}
