namespace Vitrail.Battle;

/// <summary>The arrow at the edge of the screen that says where a monster is.</summary>
/// <param name="disableWhenClearStage">No arrow once the stage is cleared.</param>
public sealed class MonsterNavigatorComponent(bool disableWhenClearStage) : IComponent
{
    public bool DisableWhenClearStage { get; } = disableWhenClearStage;
}
