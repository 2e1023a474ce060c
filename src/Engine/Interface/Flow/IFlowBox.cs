namespace Vitrail.Engine;

/// <summary>What a <see cref="Flow"/> asks of each child.</summary>
internal interface IFlowBox
{
    WidthRange MeasureWidths();

    int MeasureHeight(int width);

    /// <param name="alignment">Where content without an alignment of its own goes: 0 is left, 1 is right.</param>
    void Arrange(int width, int height, float alignment);
}

/// <summary>The width that something asks for, and how far it can be squeezed.</summary>
internal readonly record struct WidthRange(int Min, int Natural);
