namespace Vitrail.Lobby;

public enum StorageInventoryTabType
{
    Material = 0,
    PetDust = 1,
    ExpPotion = 2,
}

public enum StorageInventorySubTabType
{
    Fragment = 0,
    Essence = 1,
    All = 2,
}

/// <summary>The tabs within the store of materials.</summary>
public sealed class StorageInventorySubTabController(
    SceneObject tabContainer,
    IReadOnlyList<TabInitInfo<StorageInventorySubTabType>> tabInitInfos
)
    : AbsTabController<StorageInventorySubTabType, StorageInventorySubTabView>(
        tabContainer,
        tabInitInfos,
        new(TabType.CharacterEquipmentSubTab, 120, AttachPanel: true, TexType: TextType.Info)
    );

public sealed class StorageInventorySubTabView : AbsTabView<StorageInventorySubTabType>
{
    protected override string GetTabName(StorageInventorySubTabType type) => LocalizationText.GetString(type.ToString().ToUpperInvariant());
}

/// <summary>The subcategories within one kind of item.</summary>
public sealed class StorageInventorySubTabValidator(StorageInventoryTabType tab) : ITabValidator<StorageInventorySubTabType>
{
    public bool IsValid(StorageInventorySubTabType type) =>
        tab switch
        {
            StorageInventoryTabType.Material => type is StorageInventorySubTabType.Fragment or StorageInventorySubTabType.Essence,
            StorageInventoryTabType.PetDust or StorageInventoryTabType.ExpPotion => type == StorageInventorySubTabType.All,
            _ => false,
        };
}
