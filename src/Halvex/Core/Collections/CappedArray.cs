using System.Collections;

namespace Halvex.Collections;

/// <summary>A ring buffer with the latest values. At first, it is filled with default values.</summary>
public sealed class CappedArray<T> : IEnumerable<T?>
{
    readonly T?[] _array;
    int _cursorIndex;

    public CappedArray(int length)
    {
        if (length < 1) throw new ArgumentException("length < 1", nameof(length));
        _array = new T[length];
    }

    public int Length => _array.Length;

    public T? this[int index]
    {
        get => _array[(_cursorIndex + index) % Length];
        set => _array[(_cursorIndex + index) % Length] = value;
    }

    public T? FirstValue { get => this[0]; set => this[0] = value; }
    public T? LastValue { get => this[Length - 1]; set => this[Length - 1] = value; }

    /// <summary>The values in the order in which they are stored, which isn't the order of the ring.</summary>
    public IEnumerable<T?> RawValues => _array.Pass();

    /// <summary>Replaces the first value. The new value becomes the last one.</summary>
    public void AddLast(T? value)
    {
        FirstValue = value;
        MoveCursorForward();
    }

    /// <summary>Replaces the last value. The new value becomes the first one.</summary>
    public void AddFirst(T? value)
    {
        MoveCursorBackward();
        FirstValue = value;
    }

    public void MoveCursorForward() => _cursorIndex = (_cursorIndex + 1) % Length;
    public void MoveCursorBackward() => _cursorIndex = (_cursorIndex + Length - 1) % Length;
    public void Clear() => Array.Clear(_array);

    public IEnumerator<T?> GetEnumerator()
    {
        for (var i = 0; i < Length; i++) yield return this[i];
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
