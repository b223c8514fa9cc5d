using System.Collections;

namespace Halvex.Collections;

/// <summary>A ring that keeps the last values added; those never written are defaults.</summary>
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

    /// <summary>The slots as they are stored.</summary>
    public IEnumerable<T?> RawValues => _array.Pass();

    /// <summary>Overwrites the first value, which becomes the last.</summary>
    public void AddLast(T? value)
    {
        FirstValue = value;
        MoveCursorForward();
    }

    /// <summary>Overwrites the last value, which becomes the first.</summary>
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
