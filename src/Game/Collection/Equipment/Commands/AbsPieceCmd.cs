namespace Vitrail.Collection;

/// <summary>A command for the piece that its signal carries. It refuses a piece that the hero does not own.</summary>
public abstract class AbsPieceCmd : AbsEquipmentCmd
{
    [Inject]
    protected EquipmentCollectData Piece { get; private set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        if (!CheckOwned(Piece))
            return;
        Process();
        SaveAndLoadController.Save();
    }

    protected abstract void Process();
}
