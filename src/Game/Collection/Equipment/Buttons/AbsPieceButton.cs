namespace Vitrail.Collection;

/// <summary>A button of the info panel that acts on the shown piece.</summary>
public abstract class AbsPieceButton : AbsButtonView
{
    protected EquipmentCollectData Piece { get; private set; }
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    protected abstract bool IsValid(EquipmentCollectData piece, MainCharacterData hero);

    /// <summary>Fills the button for <see cref="Piece"/>.</summary>
    protected abstract void OnInit();

    protected sealed override bool IsValid(ICollectData data, MainCharacterData hero) =>
        data is EquipmentCollectData piece && IsValid(piece, hero);

    protected sealed override void OnInit(ICollectData data, MainCharacterData hero)
    {
        (Piece, Hero) = ((EquipmentCollectData)data, hero);
        OnInit();
    }
}
