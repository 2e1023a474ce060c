namespace Vitrail.Collection;

/// <summary>The red dot of a button that improves a piece: lit while the hero can pay for it.</summary>
public abstract class AbsEquipmentButtonNotify(Func<MainCharacterData, ConfigManager, EquipmentCollectData, bool> check) : AbsIconNotify
{
    private EquipmentCollectData? equipmentCollectData;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void SetEquipmentCollectData(EquipmentCollectData piece)
    {
        equipmentCollectData = piece;
        CheckIconNotify();
    }

    protected override bool IsNotify() => equipmentCollectData != null && check(Hero, ConfigManager, equipmentCollectData);
}
