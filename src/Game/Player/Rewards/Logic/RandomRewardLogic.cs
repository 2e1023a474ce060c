/*
 * Shares the behaviour of rewards whose exact content is still open. A subclass supplies a term,
 * an icon and an atlas, and lists in Options what may come out; Desc turns that list into
 * percentages. RandomMaterialRewardLogic adds an amount and a grade for fragments, essences and
 * catalysts, while RandomPetRewardLogic holds a fixed list of pets. Nothing is drawn here: the
 * classes only describe the possibilities.
 */
namespace Vitrail.Player;

/// <summary>One of several rewards. Its tooltip tells how likely each of them is.</summary>
/// <param name="name">A term.</param>
public abstract class RandomRewardLogic(string name, string icon, string atlas) : AbsRewardLogic
{
    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) => NameText(characterId, configManager);

    public override string IconName(CharacterId characterId, ConfigManager configManager) => icon;

    public override string AtlasName() => atlas;

    public override string NameText(CharacterId characterId, ConfigManager configManager) => LocalizationText.GetString(name);

    /// <summary>
    /// Treats the options as equally likely and groups them by displayed name, so a name that
    /// occurs twice counts double. With the names A, A, B and C it lists A at 50 %, and B and C at
    /// 25 % each.
    /// </summary>
    public override string Desc(CharacterId characterId, ConfigManager configManager)
    {
        var options = Options(characterId, configManager);
        var kinds = options.CountBy(option => option.NameText(characterId, configManager));
        // The 100.0 keeps the division from dropping decimals: one of three gives 33.3, not 33.
        // Without options there are no groups, so nothing is divided and the text is empty.
        return string.Join('\n', kinds.Select(kind => $"{kind.Key}: {(100.0 * kind.Value / options.Count).ToReadable("0.#")} %"));
    }
}

/// <summary>An amount of one of several materials.</summary>
public abstract class RandomMaterialRewardLogic(string name, string icon, string atlas, Rarity rarity, int value)
    : RandomRewardLogic(name, icon, atlas)
{
    /// <summary>
    /// Changes after construction, when equal rewards are merged. The methods below read this field
    /// and not the constructor's parameter.
    /// </summary>
    public int value = value;

    /// <summary>Of the material; not every screen shows it as the reward's own.</summary>
    protected Rarity Grade { get; } = rarity;

    public override int Quantity() => value;

    public override bool ShowQuantity() => true;

    /// <summary>
    /// Changes this very instance. StackThenSoft and Merge therefore call it only on copies they
    /// have made.
    /// </summary>
    public override void IncreaseQuantity(int amount) => value += amount;

    /// <summary>
    /// The exact class has to match as well as the grade, since several materials share this base.
    /// Otherwise common essences and common catalysts would end up in one stack.
    /// </summary>
    public override bool IsSameInfo(AbsRewardLogic other) =>
        other is RandomMaterialRewardLogic material && material.GetType() == GetType() && material.Grade == Grade;
}

/// <summary>Fragments of any slot.</summary>
public sealed class RandomEquipmentFragmentRewardLogic(Rarity rarity, int value)
    : RandomMaterialRewardLogic("RANDOM FRAGMENT", "icon_randomFragment_common", AtlasNames.EQUIPMENT_ICON, rarity, value)
{
    /// <summary>
    /// Here the grade is also the reward's own rarity, which colours its cell and sorts it.
    /// Essences and catalysts below leave Rarity as they inherit it.
    /// </summary>
    public override Rarity Rarity() => Grade;

    public override string RewardType() => LocalizationText.EQUIPMENT_FRAGMENT_NAME;

    public override RewardType GetRewardType() => Player.RewardType.RandomEquipment;

    /// <summary>
    /// One option per slot, each with the full amount: the amount is not divided among slots.
    /// </summary>
    protected override IReadOnlyList<AbsRewardLogic> Options(CharacterId characterId, ConfigManager configManager) =>
        Array.ConvertAll(Enum.GetValues<EquipmentType>(), slot => new EquipmentFragmentRewardLogic(new(slot, Grade), value));
}

public sealed class RandomEssenceRewardLogic(Rarity rarity, int value)
    : RandomMaterialRewardLogic("RANDOM ESSENCE", "all_essence", AtlasNames.SHOP_ICON, rarity, value)
{
    public override string RewardType() => LocalizationText.EQUIPMENT_ESSENCE_NAME;

    /// <summary>
    /// The same type as for a certain essence. GetEquipmentBonus therefore checks for
    /// RandomRewardLogic before it looks at the type, and adds nothing to this one.
    /// </summary>
    public override RewardType GetRewardType() => Player.RewardType.EquipmentEssence;

    protected override IReadOnlyList<AbsRewardLogic> Options(CharacterId characterId, ConfigManager configManager) =>
        Array.ConvertAll(Enum.GetValues<EquipmentEssenceType>(), type => new EquipmentEssenceRewardLogic(new(type, Grade), value));
}

public sealed class RandomCatalystRewardLogic(Rarity rarity, int value)
    : RandomMaterialRewardLogic("RANDOM_CATALYST", "all_catalyst", AtlasNames.SHOP_ICON, rarity, value)
{
    public override string RewardType() => LocalizationText.GetString("CATALYST");

    public override RewardType GetRewardType() => Player.RewardType.EquipmentCatalyst;

    /// <summary>
    /// The grade is fixed and only the type is open, so each catalyst type appears once.
    /// </summary>
    protected override IReadOnlyList<AbsRewardLogic> Options(CharacterId characterId, ConfigManager configManager) =>
        Array.ConvertAll(Enum.GetValues<EquipmentCatalystType>(), type => new EquipmentCatalystRewardLogic(new(type, Grade), value));
}

/// <summary>One of several companions.</summary>
public sealed class RandomPetRewardLogic : RandomRewardLogic
{
    /// <summary>
    /// Holds at least two pets, because Create is the only way to get an instance.
    /// </summary>
    private readonly List<PetRewardLogic> pets;

    /// <summary>
    /// Private so that an empty list cannot get in, on which Rarity would throw.
    /// </summary>
    private RandomPetRewardLogic(List<PetRewardLogic> pets)
        : base("RANDOM_PET", "icon_pet_random", AtlasNames.PET_ICON) => this.pets = pets;

    /// <summary>A single one is certain; null for none.</summary>
    public static AbsRewardLogic? Create(IEnumerable<PetRewardLogic> pets) =>
        pets.ToList() is { Count: > 1 } several ? new RandomPetRewardLogic(several) : pets.FirstOrDefault();

    /// <summary>
    /// The lowest rarity among the pets, so the cell does not promise more than the least of them.
    /// </summary>
    public override Rarity Rarity() => pets.Min(pet => pet.Rarity());

    public override string RewardType() => LocalizationText.PET;

    public override RewardType GetRewardType() => Player.RewardType.Pet;

    protected override IReadOnlyList<AbsRewardLogic> Options(CharacterId characterId, ConfigManager configManager) => pets;
}
