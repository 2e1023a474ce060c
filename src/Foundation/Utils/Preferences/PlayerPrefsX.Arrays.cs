/*
 * Keeps vectors, colours and arrays as single texts, written with SetString and read back with
 * GetString. Numeric kinds meet in SetNumbers and GetNumbers, while bools are packed into bits and
 * strings are stored beside their lengths. Each getter compares the stored kind with the one it
 * wants, and a mismatch is logged and gives an empty array, the same result as a missing key.
 * Setters refuse empty arrays, so an empty result tells the caller that nothing usable was found.
 * Kinds and layouts are part of the stored data, so changing them makes existing values
 * unreadable.
 */
using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Vitrail.Foundation;

/// <summary>
/// Vectors, colours and arrays, kept as texts in Base64: one byte for the kind, then the values, little-endian. Texts
/// are kept as the lengths in Base64, "|", and all texts in one piece.
/// </summary>
public static partial class PlayerPrefsX
{
    /// <summary>
    /// The kind takes one byte and the number of entries four; the number is needed because the
    /// last byte of bits may be only partly used.
    /// </summary>
    private const int BoolHeader = 5;

    /// <summary>
    /// A single vector is stored under the kind Float, so GetVector2 can read it, but
    /// GetVector2Array would log an error and return nothing.
    /// </summary>
    public static bool SetVector2(string key, Vector2 value) => SetFloatArray(key, [value.X, value.Y]);

    public static bool SetVector3(string key, Vector3 value) => SetFloatArray(key, [value.X, value.Y, value.Z]);

    public static bool SetQuaternion(string key, Quaternion value) => SetFloatArray(key, [value.X, value.Y, value.Z, value.W]);

    public static bool SetColor(string key, Color value) => SetFloatArray(key, [value.R, value.G, value.B, value.A]);

    /// <summary>
    /// A missing key or fewer than two floats fails the pattern and gives zero; floats after the
    /// second are ignored.
    /// </summary>
    public static Vector2 GetVector2(string key) => GetFloatArray(key) is [var x, var y, ..] ? new(x, y) : Vector2.Zero;

    public static Vector3 GetVector3(string key) => GetFloatArray(key) is [var x, var y, var z, ..] ? new(x, y, z) : Vector3.Zero;

    /// <summary>
    /// The fallback is the identity, since four zeros would be no rotation.
    /// </summary>
    public static Quaternion GetQuaternion(string key) =>
        GetFloatArray(key) is [var x, var y, var z, var w, ..] ? new(x, y, z, w) : Quaternion.Identity;

    public static Color GetColor(string key) => GetFloatArray(key) is [var r, var g, var b, var a, ..] ? new(r, g, b, a) : Color.Clear;

    /// <summary>
    /// The default stands in only for a missing key; if the key exists but its data can't be used,
    /// the result is zero.
    /// </summary>
    public static Vector2 GetVector2(string key, Vector2 defaultValue) => HasKey(key) ? GetVector2(key) : defaultValue;

    public static Vector3 GetVector3(string key, Vector3 defaultValue) => HasKey(key) ? GetVector3(key) : defaultValue;

    public static Quaternion GetQuaternion(string key, Quaternion defaultValue) => HasKey(key) ? GetQuaternion(key) : defaultValue;

    public static Color GetColor(string key, Color defaultValue) => HasKey(key) ? GetColor(key) : defaultValue;

    public static bool SetIntArray(string key, int[] array) => SetNumbers(key, ArrayType.Int32, array);

    public static bool SetFloatArray(string key, float[] array) => SetNumbers(key, ArrayType.Float, array);

    public static bool SetVector2Array(string key, Vector2[] array) => SetNumbers(key, ArrayType.Vector2, array);

    public static bool SetVector3Array(string key, Vector3[] array) => SetNumbers(key, ArrayType.Vector3, array);

    public static bool SetQuaternionArray(string key, Quaternion[] array) => SetNumbers(key, ArrayType.Quaternion, array);

    public static bool SetColorArray(string key, Color[] array) => SetNumbers(key, ArrayType.Color, array);

    public static int[] GetIntArray(string key) => GetNumbers<int>(key, ArrayType.Int32);

    public static float[] GetFloatArray(string key) => GetNumbers<float>(key, ArrayType.Float);

    public static Vector2[] GetVector2Array(string key) => GetNumbers<Vector2>(key, ArrayType.Vector2);

    public static Vector3[] GetVector3Array(string key) => GetNumbers<Vector3>(key, ArrayType.Vector3);

    public static Quaternion[] GetQuaternionArray(string key) => GetNumbers<Quaternion>(key, ArrayType.Quaternion);

    public static Color[] GetColorArray(string key) => GetNumbers<Color>(key, ArrayType.Color);

    /// <summary>
    /// Or takes a Func&lt;string, T[]&gt;, so the name GetIntArray binds here to the overload that
    /// has only a key, not to this one.
    /// </summary>
    public static int[] GetIntArray(string key, int defaultValue, int defaultSize) => Or(key, GetIntArray, defaultValue, defaultSize);

    public static float[] GetFloatArray(string key, float defaultValue, int defaultSize) =>
        Or(key, GetFloatArray, defaultValue, defaultSize);

    public static bool[] GetBoolArray(string key, bool defaultValue, int defaultSize) => Or(key, GetBoolArray, defaultValue, defaultSize);

    public static string[] GetStringArray(string key, string defaultValue, int defaultSize) =>
        Or(key, GetStringArray, defaultValue, defaultSize);

    public static Vector2[] GetVector2Array(string key, Vector2 defaultValue, int defaultSize) =>
        Or(key, GetVector2Array, defaultValue, defaultSize);

    public static Vector3[] GetVector3Array(string key, Vector3 defaultValue, int defaultSize) =>
        Or(key, GetVector3Array, defaultValue, defaultSize);

    public static Quaternion[] GetQuaternionArray(string key, Quaternion defaultValue, int defaultSize) =>
        Or(key, GetQuaternionArray, defaultValue, defaultSize);

    public static Color[] GetColorArray(string key, Color defaultValue, int defaultSize) =>
        Or(key, GetColorArray, defaultValue, defaultSize);

    public static bool SetBoolArray(string key, bool[] array)
    {
        if (array.Length == 0)
            return Refuse($"The bool array cannot have 0 entries when setting {key}");
        // Ten bools take 5 + 2 = 7 bytes. Entry 9 goes to byte 5 + 9 / 8 = 6, as bit 9 % 8 = 1.
        var block = new byte[BoolHeader + BytesForBits(array.Length)];
        block[0] = (byte)ArrayType.Bool;
        BinaryPrimitives.WriteInt32LittleEndian(block.AsSpan(1), array.Length);
        for (var i = 0; i < array.Length; i++)
            if (array[i])
                block[BoolHeader + i / 8] |= (byte)(1 << i % 8);
        return SetString(key, Convert.ToBase64String(block));
    }

    public static bool[] GetBoolArray(string key)
    {
        if (!HasKey(key))
            return [];
        var block = Convert.FromBase64String(GetString(key));
        // An array has at least one entry when it is written, so a valid block has at least one
        // byte after the header.
        if (block.Length <= BoolHeader)
            return Corrupt<bool>(key);
        if (block[0] != (byte)ArrayType.Bool)
            return Complain<bool>($"{key} is not a boolean array");
        var count = BinaryPrimitives.ReadInt32LittleEndian(block.AsSpan(1));
        // The count comes from the stored text, so it is checked against the bytes that are there
        // before it sizes the array and drives the loop.
        if (count < 0 || BytesForBits(count) > block.Length - BoolHeader)
            return Corrupt<bool>(key);
        var array = new bool[count];
        for (var i = 0; i < count; i++)
            array[i] = (block[BoolHeader + i / 8] & 1 << i % 8) != 0;
        return array;
    }

    public static bool SetStringArray(string key, string[] array)
    {
        if (array.Length == 0)
            return Refuse($"The string array cannot have 0 entries when setting {key}");
        // This must come before the length test, which would throw on a null entry.
        if (Array.Exists(array, text => text == null))
            return Refuse($"Can't save null entries in the string array when setting {key}");
        if (Array.Exists(array, text => text.Length > byte.MaxValue))
            return Refuse($"Strings cannot be longer than 255 characters when setting {key}");
        // Each length has to fit in one byte, hence the limit of 255 above. For "ab" and "c" the
        // bytes are 3, 2, 1 and the whole text is "AwIB|abc".
        byte[] block = [(byte)ArrayType.String, .. array.Select(text => (byte)text.Length)];
        return SetString(key, $"{Convert.ToBase64String(block)}|{string.Concat(array)}");
    }

    public static string[] GetStringArray(string key)
    {
        if (!HasKey(key))
            return [];
        var stored = GetString(key);
        // Base64 has no "|", so the first one is the separator even if the texts contain others.
        var separator = stored.IndexOf('|');
        // The shortest Base64 text has four characters; the test also catches -1, when there is no
        // separator.
        if (separator < 4)
            return Corrupt<string>(key);
        var block = Convert.FromBase64String(stored[..separator]);
        if (block[0] != (byte)ArrayType.String)
            return Complain<string>($"{key} is not a string array");
        var array = new string[block.Length - 1];
        var start = separator + 1;
        for (var i = 0; i < array.Length; i++)
        {
            int length = block[i + 1];
            // The lengths must not reach past the stored text, or Substring would throw. With
            // "AwIB|abc", start goes from 5 to 7 to 8, the end of the text.
            if (start + length > stored.Length)
                return Corrupt<string>(key);
            array[i] = stored.Substring(start, length);
            start += length;
        }
        return array;
    }

    /// <summary>Logs the element type of a stored array.</summary>
    public static void ShowArrayType(string key)
    {
        // Only string arrays have a "|"; for the other kinds, the first piece is the whole text.
        var block = Convert.FromBase64String(GetString(key).Split('|')[0]);
        if (block.Length > 0)
            Log.Info($"{key} is a {(ArrayType)block[0]} array");
    }

    private static bool SetNumbers<T>(string key, ArrayType type, T[] array)
        where T : unmanaged
    {
        if (array.Length == 0)
            return Refuse($"The {type} array cannot have 0 entries when setting {key}");
        // The elements are copied as they lie in memory, so the order and size of the fields of T
        // are part of the stored format.
        return SetString(key, Convert.ToBase64String([(byte)type, .. MemoryMarshal.AsBytes<T>(array)]));
    }

    private static T[] GetNumbers<T>(string key, ArrayType type)
        where T : unmanaged
    {
        if (!HasKey(key))
            return [];
        var block = Convert.FromBase64String(GetString(key));
        // This also catches a block without bytes, as -1 % 4 is -1, and so protects the read of
        // block[0]. Another kind whose bytes don't divide evenly is reported as corrupt, not as
        // the wrong kind.
        if ((block.Length - 1) % Unsafe.SizeOf<T>() != 0)
            return Corrupt<T>(key);
        if (block[0] != (byte)type)
            return Complain<T>($"{key} is not a {type} array");
        return MemoryMarshal.Cast<byte, T>(block.AsSpan(1)).ToArray();
    }

    /// <summary>
    /// The default fills an array only if the key is missing; an existing key with unusable data
    /// gives the empty array from read.
    /// </summary>
    private static T[] Or<T>(string key, Func<string, T[]> read, T defaultValue, int defaultSize)
    {
        if (HasKey(key))
            return read(key);
        var array = new T[defaultSize];
        Array.Fill(array, defaultValue);
        return array;
    }

    /// <summary>
    /// Rounds up: 8 bits take 1 byte, 9 take 2. The sum is a long because a corrupt count near
    /// int.MaxValue would overflow an int.
    /// </summary>
    private static int BytesForBits(int count) => (int)((count + 7L) / 8);

    private static T[] Corrupt<T>(string key) => Complain<T>($"Corrupt preference file for {key}");

    /// <summary>
    /// Logs and returns an empty array, so that a getter can end with it in one statement.
    /// </summary>
    private static T[] Complain<T>(string problem)
    {
        Log.Error(problem);
        return [];
    }

    /// <summary>
    /// The setter returns this false before it writes, so a value stored earlier under the key
    /// stays.
    /// </summary>
    private static bool Refuse(string problem)
    {
        Log.Error(problem);
        return false;
    }
}
