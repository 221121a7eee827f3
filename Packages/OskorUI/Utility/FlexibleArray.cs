namespace OskorUI.Utility;

/// <summary>An array of fixed room whose used length changes.</summary>
public sealed class FlexibleArray<T>(int arraySize)
{
    const int DefaultArraySize = 256;

    readonly T[] array = new T[arraySize];

    public FlexibleArray() : this(DefaultArraySize) { }

    public int capacity => array.Length;
    public int Count { get; private set; }

    /// <summary>Reaches all the room, also beyond <see cref="Count"/>.</summary>
    public T this[int index] { get => array[index]; set => array[index] = value; }

    /// <summary>False when it is full.</summary>
    public bool Add(T value)
    {
        if (Count >= capacity) return false;
        array[Count++] = value;
        return true;
    }

    public void RemoveLast() => Count = System.Math.Max(0, Count - 1);
    public void Clear() => Count = 0;

    public bool Expand(uint count)
    {
        if (Count + (long)count > capacity) return false;
        Count += (int)count;
        return true;
    }

    public void ExpandIntoLimit() => Count = capacity;
}
