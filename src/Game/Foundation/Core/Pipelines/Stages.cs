namespace Vitrail.Foundation.Pipelines;

/// <summary>One step of a <see cref="Pipeline"/>.</summary>
public interface Stage
{
    string Name();

    /// <summary>Brings the stage when its work is done.</summary>
    Promise<Stage> Start();
}

/// <summary>One step of a <see cref="Pipeline{TProduct}"/>.</summary>
public interface Stage<TProduct>
{
    string Name();

    /// <summary>Brings the product as the next stage gets it.</summary>
    Promise<TProduct> Start(TProduct product);
}
