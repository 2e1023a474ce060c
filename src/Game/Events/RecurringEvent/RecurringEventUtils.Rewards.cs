namespace Vitrail.Events;

public static partial class RecurringEventUtils
{
    /// <summary>
    /// In the order of the lines. A line that names no reward is logged and left out, so that it doesn't cost the others.
    /// </summary>
    public static List<AbsRewardLogic> GenerateListRewardLogic(
        ConfigManager configManager,
        MainCharacterData hero,
        IEnumerable<RecurringEventRewardData> lines
    ) =>
        [
            .. lines
                .Select(line =>
                    line.type == nameof(ItemType.ArenaCoin)
                        ? new ArenaCoinRewardLogic(line.variant * line.amount)
                        : GenerateRewardLogic(configManager, hero, line)
                )
                .OfType<AbsRewardLogic>(),
        ];

    /// <summary>The same for the rewards of mails.</summary>
    public static List<AbsRewardLogic> GenerateListRewardLogic(
        ConfigManager configManager,
        MainCharacterData hero,
        IEnumerable<MailBoxRewardData> lines
    ) =>
        GenerateListRewardLogic(
            configManager,
            hero,
            lines.Select(line => new RecurringEventRewardData
            {
                type = line.type,
                variant = line.variant,
                amount = line.amount,
            })
        );

    /// <summary>Null, and an error in the log, if the line names no reward.</summary>
    public static AbsRewardLogic? GenerateRewardLogic(ConfigManager configManager, MainCharacterData hero, RecurringEventRewardData line)
    {
        var reward = Enum.TryParse<ItemType>(line.type, out var type)
            ? RewardUtils.ParseRewardLogicRecurringEvent(
                type,
                line.variant,
                line.amount,
                configManager,
                hero,
                line.eventId ?? LastSelectedEventId,
                line.icon ?? GetIconName(type)
            )
            : null;
        if (reward == null)
            Log.Error($"There is no reward {line.type} {line.variant}");
        return reward;
    }

    /// <summary>Null if the table has no such costume.</summary>
    public static AbsRewardLogic? GenerateCostumeRewardLogic(ConfigManager configManager, MainCharacterData hero, int costumeId) =>
        GenerateRewardLogic(configManager, hero, new() { type = nameof(ItemType.Costume), variant = costumeId });

    /// <summary>Takes what play has earned since it was last shown out of the hero's cache.</summary>
    public static List<AbsRewardLogic> TakeEarnings(ConfigManager configManager, MainCharacterData hero)
    {
        var store = hero.GetRecurringEventLocalData();
        var earned = store.GetListReward();
        store.ResetLastResourcesAdded();
        return
        [
            .. earned
                .Select(each =>
                    RewardUtils.ParseRewardLogicRecurringEvent(
                        each.itemType,
                        1,
                        each.value,
                        configManager,
                        hero,
                        each.eventId ?? "",
                        each.iconName ?? ""
                    )
                )
                .OfType<AbsRewardLogic>(),
        ];
    }

    /// <summary>Of the open event; empty for all but its own three kinds of item.</summary>
    public static string GetIconName(ItemType type) =>
        type switch
        {
            ItemType.RecurringEventToken => SelectedTokenEventIconName,
            ItemType.RecurringSpinTicket => SelectedSpinTicketIconName,
            ItemType.RecurringChallengePoint => SelectedEventChallengeIconName,
            _ => "",
        };

    /// <summary>A background that the server names; null if there is none of that name.</summary>
    public static Picture? LoadTexture(string? name) => Utils.IsPlainName(name) ? Picture.Find(TextureFolder + name) : null;
}
