namespace Vitrail.Foundation;

/// <summary>Observers in registration order; they may be added and removed while they are being called.</summary>
internal sealed class ObserverList<T>(Action<T, float> call)
    where T : class
{
    private readonly List<T> observers = [];
    private readonly MutableIterator cursor = new();

    public void Add(T? observer)
    {
        if (observer != null && !observers.Contains(observer))
            observers.Add(observer);
    }

    public void Remove(T? observer)
    {
        var index = observer == null ? -1 : observers.IndexOf(observer);
        if (index < 0)
            return;
        observers.RemoveAt(index);
        cursor.OnRemove(index);
    }

    public T? Find(Predicate<T> match) => observers.Find(match);

    public void Clear()
    {
        observers.Clear();
        cursor.Reset();
    }

    public void CallAll(float dt)
    {
        for (cursor.Init(observers.Count); cursor.Active; cursor.Next())
        {
            try
            {
                call(observers[cursor.Index], dt);
            }
            catch (Exception error)
            {
                // One that fails in every frame must not silence the others: the timers that save are among them.
                DLog.LogError($"{error.Message}\n {error.StackTrace}");
            }
        }
        cursor.Reset();
    }
}
