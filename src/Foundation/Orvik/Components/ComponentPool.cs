/*
 * Hands out components and takes them back for reuse. One array holds both kinds: slots below
 * InvalidCount are free, the rest are in use, and New and CleanUp move that border. ReturnObject
 * only queues a component, which counts as in use until CleanUp works through the queue. PoolId
 * repeats the slot number inside the component, so it must follow each move. The multi-thread
 * variant puts a lock around the same pool.
 */
namespace Orvik;

public interface IComponentPool<T>
{
    /// <summary>Makes what was returned free for use again.</summary>
    void CleanUp();

    T New();

    /// <summary>Takes a component back; it stays in its slot until the next clean-up.</summary>
    void ReturnObject(T component);
}

/// <summary>Reusable components of one class. Free slots precede those in use.</summary>
public sealed class ComponentPool<T> : IComponentPool<T>
    where T : ComponentPoolable
{
    private readonly Func<Type, T> allocate;
    private readonly bool isResizeAllowed;
    private readonly Type innerType;
    private readonly List<T> invalidComponents = [];
    private T?[] components;

    public ComponentPool(int initialSize, int resizePool, bool resizes, Func<Type, T> allocateFunc, Type innerType)
    {
        if (initialSize < 1)
            throw new ArgumentOutOfRangeException(nameof(initialSize), "initialSize must be at least 1.");
        if (resizePool < 1)
            throw new ArgumentOutOfRangeException(nameof(resizePool), "resizePool must be at least 1.");
        ArgumentNullException.ThrowIfNull(allocateFunc);
        ArgumentNullException.ThrowIfNull(innerType);
        this.innerType = innerType;
        isResizeAllowed = resizes;
        ResizeAmount = resizePool;
        components = new T[initialSize];
        allocate = allocateFunc;
        InvalidCount = initialSize;
    }

    /// <summary>How many slots are free.</summary>
    public int InvalidCount { get; private set; }

    public int ResizeAmount { get; }

    /// <summary>How many components are in use.</summary>
    public int ValidCount => components.Length - InvalidCount;

    /// <summary>
    /// Counts from the border, so New puts its component at index 0 and shifts the others up by
    /// one.
    /// </summary>
    public T this[int index] =>
        index >= 0 && index < ValidCount
            ? components[index + InvalidCount]!
            : throw new ArgumentOutOfRangeException(nameof(index), "The index must be less than or equal to ValidCount.");

    public T New()
    {
        if (InvalidCount == 0)
            Grow();
        // The highest free slot touches those in use, so taking it only lowers the border. A null
        // slot is filled now; if allocate fails, InvalidCount is still unchanged.
        var slot = InvalidCount - 1;
        var component = components[slot] ??=
            allocate(innerType) ?? throw new InvalidOperationException("The pool's allocate method returned a null object reference.");
        InvalidCount = slot;
        component.PoolId = slot;
        component.Initialize();
        return component;
    }

    public void ReturnObject(T component) => invalidComponents.Add(component);

    public void CleanUp()
    {
        foreach (var component in invalidComponents)
        {
            // Returned twice, or never taken from here.
            if (!IsInUse(component))
                continue;
            // Swaps the component with the lowest one in use, then raises the border over it. With
            // 4 slots, 1 free and slot 3 returned, the component of slot 1 moves to 3, the
            // returned one lands in 1, and InvalidCount becomes 2.
            var slot = component.PoolId;
            var lowest = components[InvalidCount]!;
            components[slot] = lowest;
            lowest.PoolId = slot;
            components[InvalidCount] = component;
            // Must follow the write to lowest.PoolId, because both may be the same component. The
            // -1 makes a second entry in the queue fail IsInUse.
            component.PoolId = -1;
            InvalidCount++;
            component.CleanUp();
        }
        invalidComponents.Clear();
    }

    private bool IsInUse(T component) =>
        component.PoolId >= InvalidCount && component.PoolId < components.Length && components[component.PoolId] == component;

    private void Grow()
    {
        if (!isResizeAllowed)
            throw new InvalidOperationException($"Limit Exceeded {components.Length}, and the pool was set to not resize.");
        // Reached only when no slot is free, so each old slot holds a component. They move up to
        // leave the empty slots in front: growing 4 by 2 puts old slots 0 to 3 at 2 to 5.
        var grown = new T?[components.Length + ResizeAmount];
        components.CopyTo(grown, ResizeAmount);
        components = grown;
        InvalidCount = ResizeAmount;
        for (var slot = InvalidCount; slot < components.Length; slot++)
            components[slot]!.PoolId = slot;
    }
}

/// <summary>A pool that several threads may use at once.</summary>
public sealed class ComponentPoolMultiThread<T>(int initialSize, int resizePool, bool resizes, Func<Type, T> allocateFunc, Type innerType)
    : IComponentPool<T>
    where T : ComponentPoolable
{
    private readonly ComponentPool<T> pool = new(initialSize, resizePool, resizes, allocateFunc, innerType);
    /// <summary>
    /// Held while allocate, Initialize and a component's CleanUp run, so slow callbacks delay other
    /// threads that need the lock.
    /// </summary>
    private readonly Lock sync = new();

    public int InvalidCount => pool.InvalidCount;
    public int ResizeAmount => pool.ResizeAmount;
    public int ValidCount => pool.ValidCount;

    public T this[int index]
    {
        get
        {
            lock (sync)
                return pool[index];
        }
    }

    public T New()
    {
        lock (sync)
            return pool.New();
    }

    public void ReturnObject(T component)
    {
        lock (sync)
            pool.ReturnObject(component);
    }

    public void CleanUp()
    {
        lock (sync)
            pool.CleanUp();
    }
}
