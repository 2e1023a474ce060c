namespace Vitrail.Collection;

/// <summary>A command for the piece that its signal carries. It refuses a piece that the hero does not own.</summary>
public abstract class AbsPieceCmd : AbsEquipmentCmd
{
    [Inject]
    protected EquipmentCollectData Piece { get; private set; }

    public override void Execute()
    {
        if (CheckOwned(Piece))
            Process();
    }

    protected abstract void Process();
}
