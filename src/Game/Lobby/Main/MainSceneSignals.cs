namespace Vitrail.Lobby;

/// <summary>The offers that the lobby shows have changed.</summary>
public sealed class RefreshPackMainScenePopupSignal : Signal;

/// <summary>Shows or hides the hero's model without reloading it.</summary>
public sealed class SetActiveCharacterModelSignal : Signal<bool>;

/// <summary>Carries the group id of the hero to preview, and the weapon to show it with.</summary>
public sealed class UpdateCharacterSelectionModelSignal : Signal<int, ReplaceEquipmentInfo>;
