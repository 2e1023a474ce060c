namespace Vitrail.Collection;

/// <param name="pieces">One for each slot at most; a second weapon becomes the sub-weapon.</param>
public sealed class AbsAutoEquipEquipmentToCharacterParameter(
    List<EquipmentCollectData> pieces,
    MainCharacterData hero,
    ConfigManager configManager
) : AbsAutoEquipEquipmentParameter
{
    public override CharacterStats StatBefore { get; } = StatUtils.GetTotalStat(hero, configManager);
    public override CharacterStats StatAfter { get; } = StatUtils.GetTotalStat(hero, configManager, pieces);

    public override void Equip(InjectionBinder binder)
    {
        var powerBefore = StatUtils.GetPower(hero, configManager);

        // The weapon slot is emptied twice, because the sub-weapon moves up the first time.
        foreach (var type in Enum.GetValues<EquipmentType>().Append(EquipmentType.Weapon))
            hero.pvePresetData.UnequipEquipment(type);
        pieces.ForEach(binder.GetInstance<EquipEquipmentSignal>().Dispatch);
        binder.GetInstance<ShowStatChangeToolTipPopupSignal>().Dispatch(new(powerBefore, StatUtils.GetPower(hero, configManager)));
    }

    public override List<EquipmentCollectData> GetEquipmentCollectDatas() => pieces;
}
