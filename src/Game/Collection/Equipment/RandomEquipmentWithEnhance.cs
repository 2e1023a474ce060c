namespace Vitrail.Collection;

/// <summary>A piece of the reward table that comes enhanced, written as "id_level".</summary>
public sealed class RandomEquipmentWithEnhance
{
    public RandomEquipmentWithEnhance(string text)
    {
        var parts = text.Split('_');
        randomEquipmentId = parts[0].ToInt();
        enhanceLevel = parts[1].ToInt();
    }

    public int randomEquipmentId { get; }
    public int enhanceLevel { get; }
}
