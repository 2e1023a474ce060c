namespace Vitrail.Collection;

/// <summary>Wears one piece for each slot at most; a second weapon becomes the sub-weapon.</summary>
public sealed class AbsAutoEquipEquipmentToCharacterParameter : AbsAutoEquipEquipmentParameter
{
    private readonly List<EquipmentCollectData> pieces;
    private readonly MainCharacterData hero;
    private readonly ConfigManager configManager;

    public AbsAutoEquipEquipmentToCharacterParameter(List<EquipmentCollectData> pieces, MainCharacterData hero, ConfigManager configManager)
    {
        (this.pieces, this.hero, this.configManager) = (pieces, hero, configManager);
        StatBefore = StatUtils.GetFinalStats(hero, configManager);
        var (worn, skills) = (hero.pvePresetData, WornSkills());
        (StatAfter, ChangesNothing, LostSkills) = EquipmentUtils.TryOn(
            hero,
            () => Change(piece => EquipmentUtils.Wear(piece, hero)),
            () => (StatUtils.GetFinalStats(hero, configManager), hero.pvePresetData.HasSameEquipment(worn), FindLost(skills, WornSkills()))
        );
    }

    /// <summary>The strongest pieces that the hero owns.</summary>
    public static AbsAutoEquipEquipmentToCharacterParameter OfStrongest(MainCharacterData hero, ConfigManager configManager) =>
        new(EquipmentUtils.GetListEquipmentStrongerThanCurrentEquippedEquipment(hero, configManager), hero, configManager);

    public override (float Atk, float Def, float Hp) StatBefore { get; }
    public override (float Atk, float Def, float Hp) StatAfter { get; }
    public override bool ChangesNothing { get; }
    public override string[] LostSkills { get; }

    public override void Equip(InjectionBinder binder)
    {
        var powerBefore = StatUtils.GetPower(hero, configManager);
        Change(binder.GetInstance<EquipEquipmentSignal>().Dispatch);
        binder.GetInstance<ShowStatChangeToolTipPopupSignal>().Dispatch(new(powerBefore, StatUtils.GetPower(hero, configManager)));
    }

    public override List<EquipmentCollectData> GetEquipmentCollectDatas() => pieces;

    /// <summary>A slot that lends as many skills as before, or more, exchanges them: what it brings makes up for what goes.</summary>
    private static string[] FindLost(ILookup<EquipmentType, string> before, ILookup<EquipmentType, string> after) =>
        [
            .. before
                .Where(slot => after[slot.Key].Distinct().Count() < slot.Distinct().Count())
                .SelectMany(slot => slot.Except(after[slot.Key])),
        ];

    /// <summary>Their names by slot; both weapons share one.</summary>
    private ILookup<EquipmentType, string> WornSkills() =>
        EquipmentUtils
            .GetWornSkills(hero, configManager)
            .ToLookup(skill => skill.EquipmentType, skill => EquipmentUtils.GetSkillName(skill, hero.CharacterId(), configManager));

    private void Change(Action<EquipmentCollectData> equip)
    {
        // The weapon slot is emptied twice, because the sub-weapon moves up the first time.
        foreach (var type in Enum.GetValues<EquipmentType>().Append(EquipmentType.Weapon))
            hero.pvePresetData.UnequipEquipment(type);
        pieces.ForEach(equip);
    }
}
