using System.Runtime.InteropServices;

namespace Quenmara.Engine.Synthesis;

/// <summary>Samples outside the collected heap: a song's take 20 MB, and four times as much while it is rendered, which must go back to the system at once.</summary>
public sealed unsafe class SampleBuffer<T>(int length) : SafeHandle((nint)NativeMemory.AllocZeroed((nuint)length, (nuint)sizeof(T)), ownsHandle: true) where T : unmanaged
{
    public override bool IsInvalid => handle == 0;

    public int Bytes => length * sizeof(T);

    public Span<T> Span
    {
        get
        {
            ObjectDisposedException.ThrowIf(IsClosed, this);
            return new((void*)handle, length);
        }
    }

    protected override bool ReleaseHandle()
    {
        NativeMemory.Free((void*)handle);
        return true;
    }
}
