/*
 * Decides whether one event in the tower counts for a quest of its pass. The caller describes the
 * event with a parameter record, and the condition checks the record's type and then compares its
 * number with the config's value. The two room conditions share that comparison in their base
 * class and differ only in the record they accept.
 */
using System.Globalization;

namespace Vitrail.Modes;

public sealed record BloodTowerPassClearFloorParameter(int FloorId) : BasePassQuestConditionParameter;

public sealed record BloodTowerPassClearRoomParameter(int RoomId) : BasePassQuestConditionParameter;

public sealed record BloodTowerPassFightingParameter(int RoomId) : BasePassQuestConditionParameter;

public sealed record BloodTowerPassRaidParameter : BasePassQuestConditionParameter;

public sealed class BloodTowerPassClearFloorCondition(PassQuestConfig config) : BasePassQuestCondition(config)
{
    public override bool Satisfy(BasePassQuestConditionParameter? parameter)
    {
        // Tested first, so such a quest accepts even a null parameter or one of another type.
        if (Config.IsAny)
            return true;
        if (int.TryParse(Config.Value, CultureInfo.InvariantCulture, out var floor))
            return parameter is BloodTowerPassClearFloorParameter cleared && cleared.FloorId == floor;
        Log.Error($"Quest {Id} of the tower's pass names no floor: {Config.Value}");
        return false;
    }
}

public sealed class BloodTowerPassClearRoomCondition(PassQuestConfig config) : BloodTowerPassRoomCondition(config)
{
    protected override int? RoomOf(BasePassQuestConditionParameter? parameter) => (parameter as BloodTowerPassClearRoomParameter)?.RoomId;
}

public sealed class BloodTowerPassFightingCondition(PassQuestConfig config) : BloodTowerPassRoomCondition(config)
{
    protected override int? RoomOf(BasePassQuestConditionParameter? parameter) => (parameter as BloodTowerPassFightingParameter)?.RoomId;
}

public sealed class BloodTowerPassRaidCondition(PassQuestConfig config) : BasePassQuestCondition(config)
{
    /// <summary>
    /// The config's value is not read here; the type of the event decides alone.
    /// </summary>
    public override bool Satisfy(BasePassQuestConditionParameter? parameter) => parameter is BloodTowerPassRaidParameter;
}

/// <summary>Counts what happens in some of a floor's rooms.</summary>
public abstract class BloodTowerPassRoomCondition(PassQuestConfig config) : BasePassQuestCondition(config)
{
    /// <summary>
    /// The value may list several rooms: "3_5" accepts rooms 3 and 5 but not 4. Parts that are no
    /// number are skipped without a log.
    /// </summary>
    public override bool Satisfy(BasePassQuestConditionParameter? parameter) =>
        Config.IsAny
        || (
            RoomOf(parameter) is { } room
            && Config.Value.Split('_').Any(part => int.TryParse(part, CultureInfo.InvariantCulture, out var named) && named == room)
        );

    /// <summary>
    /// Null means that the event is of another kind, which then matches no room.
    /// </summary>
    protected abstract int? RoomOf(BasePassQuestConditionParameter? parameter);
}
