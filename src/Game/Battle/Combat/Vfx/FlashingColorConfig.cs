namespace Vitrail.Battle;

/// <summary>How fighters flash.</summary>
public sealed class FlashingColorConfig
{
    public List<FlashInfo> configs = [];

    public enum FlashType
    {
        OnHit = 0,
    }

    /// <summary>The last one that is in use.</summary>
    public FlashInfo? FindConfig(FlashType type) => configs.FindLast(info => info.enable && info.flashType == type.ToString());

    public void AddMissingColorConfigs()
    {
        foreach (var name in Enum.GetNames<FlashType>())
            configs.FindOrAdd(info => info.flashType == name, new() { flashType = name });
    }

    public void RemoveUnusedColorConfigs() => configs.RemoveAll(info => !Enum.GetNames<FlashType>().Contains(info.flashType));

    public sealed class FlashInfo
    {
        public bool enable = true;
        public string flashType = nameof(FlashType.OnHit);

        /// <summary>The strength, from 0 to 1 of the duration.</summary>
        public Curve curve = new();

        /// <summary>Seconds.</summary>
        public float duration = 0.2f;
        public Color color = Color.White;

        /// <summary>The properties of materials that take the colour and its strength.</summary>
        public string colorKey = Material.FlashColor;
        public string alphaKey = Material.FlashValue;

        public FlashType ShowFlashType() => Enum.Parse<FlashType>(flashType);
    }
}
