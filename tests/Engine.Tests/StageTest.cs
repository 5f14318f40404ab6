using Quenmara.Engine;

namespace Quenmara.Tests;

/// <summary>Begins with an empty stage, in a picture as large as the test needs it.</summary>
public abstract class StageTest : IDisposable
{
    protected readonly PictureBook pictures = new();
    protected readonly HeadlessHost host;

    protected StageTest(int width = 1920, int height = 1080) => host = new(pictures, width, height);

    public void Dispose()
    {
        host.Dispose();
        pictures.Dispose();
    }
}
