namespace Vitrail.Battle.AI;

/// <summary>Settings that all nodes of a tree share by naming the key.</summary>
public interface IPreset
{
    string Key { get; }

    void OnAfterDeserialize(BehaviourTree tree);
}
