namespace Vitrail.Foundation.Pipelines;

/// <summary>One step of a <see cref="Pipeline"/>.</summary>
public interface Stage
{
    string Name();

    /// <summary>Resolves to the stage when its work is done.</summary>
    Promise<Stage> Start();
}

/// <summary>One step of a <see cref="Pipeline{TProduct}"/>.</summary>
public interface Stage<TProduct>
{
    string Name();

    /// <summary>Resolves to the product for the next stage.</summary>
    Promise<TProduct> Start(TProduct product);
}
