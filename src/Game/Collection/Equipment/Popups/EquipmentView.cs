/*
 * Declares a display for equipment that takes a bare config id, an owned piece or just a type for
 * an empty slot. Each method currently throws the exception from NotBuilt.Yet(), so callers get no
 * display.
 */
namespace Vitrail.Collection;

/// <summary>The icon of a piece, or the empty slot of its type.</summary>
public sealed class EquipmentView : View
{
    public void Show(EquipmentConfigId id, CharacterId characterId, ConfigManager configManager) => throw NotBuilt.Yet();

    public void Show(EquipmentCollectData piece, CharacterId characterId, ConfigManager configManager, bool isSelected = false) =>
        throw NotBuilt.Yet();

    public void ShowEmpty(EquipmentType type, bool isInventory = false) => throw NotBuilt.Yet();

    public void SetEquipped(bool isEquipped) => throw NotBuilt.Yet();

    public void EnableClick(bool isEnabled) => throw NotBuilt.Yet();
}
