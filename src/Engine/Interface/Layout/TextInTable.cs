namespace Vitrail.Engine;

/// <summary>On a label in a table: with every new text the table is laid out anew.</summary>
internal sealed class TextInTable : Component
{
    protected internal override void OnCreated() => Get<Label>()!.TextChanged += Reposition;

    private void Reposition() => Owner.Parent?.Get<Table>()?.Reposition();
}
