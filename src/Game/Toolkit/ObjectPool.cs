namespace Quenmara;

/// <summary>Keeps objects for reuse, so that a screen with many rows or pieces makes them once.</summary>
public sealed class ObjectPool<T>
{
    Stack<T> stack = new();
    uint extendPoolCount;
    Func<T> instantiate = () => throw new InvalidOperationException("the pool has not been given its factory");

    public ObjectPool() { }

    public ObjectPool(Func<T> instantiate, uint initialPoolCount, uint extendPoolCount) =>
        Init(instantiate, initialPoolCount, extendPoolCount);

    public void Init(Func<T> instantiate, uint initialPoolCount, uint extendPoolCount)
    {
        this.instantiate = instantiate;
        this.extendPoolCount = extendPoolCount;
        stack = new((int)initialPoolCount);
        Extend(initialPoolCount);
    }

    /// <summary>An object as it was released: who takes it sets it up anew.</summary>
    public T Acquire()
    {
        if (stack.Count == 0) Extend(extendPoolCount);
        return stack.Pop();
    }

    public void Release(T o) => stack.Push(o);

    void Extend(uint count)
    {
        for (; count > 0; count--) stack.Push(instantiate());
    }
}
