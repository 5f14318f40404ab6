namespace Quenmara;

/// <summary>Fills an array and gives it back, for use in an initialiser.</summary>
public static class ArrayUtil
{
    public static T[] SetAllValues<T>(T[] array, T value)
    {
        Array.Fill(array, value);
        return array;
    }

    /// <summary>Puts a new object into every element.</summary>
    public static T[] InitializeAllValues<T>(T[] array) where T : new()
    {
        for (int i = 0; i < array.Length; i++) array[i] = new T();
        return array;
    }
}
