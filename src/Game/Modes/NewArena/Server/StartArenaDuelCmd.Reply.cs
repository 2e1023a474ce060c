namespace Vitrail.Modes;

public sealed partial class StartArenaDuelCmd
{
    /// <summary>The opponent: a bot's equipment, or what another player's join sent.</summary>
    public sealed class DuelData
    {
        public bool isBot;
        public BotGenerate botConfig = new();
        public InventoryData? characterInventoryData;
    }

    public sealed class BotGenerate
    {
        public EquipmentConfig equipmentConfig = new();
    }

    /// <summary>Ids of the reward table.</summary>
    public sealed record EquipmentConfig
    {
        public const int None = -1;

        public int weapon = None,
            helmet = None,
            chest = None,
            pants = None,
            ring = None,
            amulet = None,
            wing = None;

        /// <summary>The enhance level of every piece.</summary>
        public int level;
    }
}
