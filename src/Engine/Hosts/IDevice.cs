namespace Quenmara.Engine;

/// <summary>What a game may ask of the machine that it runs on; the desktop and the headless host both answer.</summary>
public interface IDevice
{
    /// <summary>The window's size in pixels.</summary>
    (int Width, int Height) ScreenSize { get; }

    /// <summary>Dots an inch.</summary>
    float Density { get; }

    int SystemMemoryMB { get; }

    /// <summary>Two letters: "en", "pl" ...</summary>
    string SystemLanguage { get; }

    /// <summary>The most lines of pixels that are rendered; a larger window shows them scaled up.</summary>
    int MaxRenderHeight { get; set; }

    /// <summary>Opens a web page in the person's browser, or a mail address in their mail program; nothing else.</summary>
    void OpenAddress(string address);

    void Quit();
}
