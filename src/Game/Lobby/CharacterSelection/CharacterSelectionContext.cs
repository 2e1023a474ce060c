/*
 * Sets up the hero selection scene: the shared bindings are mapped, then Launch dispatches the
 * signal that opens the selection popup.
 */
namespace Vitrail.Lobby;

public sealed class CharacterSelectionContext(ContextView view) : GameContext(view)
{
    protected override void mapBindings() => CrossContextBindingConfig.MapBindings(this);

    protected override void Launch() => InjectionBinder.GetInstance<ShowCharacterSelectionPopupSignal>().Dispatch();
}
