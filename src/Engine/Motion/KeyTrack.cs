namespace Quenmara.Engine;

/// <summary>One value over time. Before the first key that one's value holds, after the last key that one's.</summary>
public sealed class KeyTrack
{
    readonly KeyFrame[] keys;

    public KeyTrack(KeyFrame[] keys)
    {
        if (keys.Length == 0) throw new ArgumentException("a track needs a key", nameof(keys));
        for (int i = 1; i < keys.Length; i++)
            if (keys[i].Time < keys[i - 1].Time) throw new ArgumentException($"the key {keys[i]} comes after a later one", nameof(keys));
        this.keys = keys;
    }

    public float At(float time)
    {
        if (time < keys[0].Time) return keys[0].Value;
        int next = 1;
        while (next < keys.Length && keys[next].Time <= time) next++;
        var from = keys[next - 1];
        if (next == keys.Length) return from.Value;
        var to = keys[next];
        return from.Value + (to.Value - from.Value) * from.Ease.At((time - from.Time) / (to.Time - from.Time));
    }
}
