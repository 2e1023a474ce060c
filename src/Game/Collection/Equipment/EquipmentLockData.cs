using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>The pieces that a hero has locked, in the order of locking.</summary>
public sealed class EquipmentLockData
{
    [JsonInclude]
    private List<int> listEquipmentLocked = [];

    public bool IsLocked(int collectId) => listEquipmentLocked.Contains(collectId);

    public void Lock(int collectId)
    {
        if (!IsLocked(collectId))
            listEquipmentLocked.Add(collectId);
    }

    public void Remove(int collectId) => listEquipmentLocked.Remove(collectId);
}
