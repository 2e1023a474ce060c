namespace Vitrail.Battle.AI;

/// <summary>Values by type and key. A value stored under one type is not found under any other.</summary>
public interface IBlackboard
{
    void SetValue<T>(T value, string key);

    /// <summary>The type's default when nothing is stored.</summary>
    T? GetValue<T>(string key);
}
