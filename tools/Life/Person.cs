using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Somebody at the game: sees the screen, presses what is there, and deals with whatever comes up in between.</summary>
public sealed class Person
{
    /// <summary>In seconds, as all here. Nobody fights, waits or reads that long.</summary>
    const double Patience = 3600;

    const double Glance = 0.15;

    /// <summary>A very slow computer: six times as much life for the same work.</summary>
    const float FrameSeconds = 0.1f;

    readonly Rehearsal rehearsal;
    readonly Reflexes reflexes;
    readonly Critic critic;
    public readonly Diary diary;
    public readonly Ledger ledger;
    public readonly Eyes eyes;

    public readonly Memory memory;

    public Person(Rehearsal rehearsal, Memory memory, Diary diary, Ledger ledger, string? pictureFolder)
    {
        (this.rehearsal, this.memory, this.diary, this.ledger) = (rehearsal, memory, diary, ledger);
        eyes = new(rehearsal.host.stage);
        reflexes = new(this, rehearsal);
        critic = new(rehearsal, diary, pictureFolder);
    }

    /// <summary>When somebody calls for the player.</summary>
    public double IsCalledAt { get; set; } = double.PositiveInfinity;

    public GameManager Game => rehearsal.game;
    public Main Hub => rehearsal.hub;
    public HeadlessHost Host => rehearsal.host;

    public double Now => Host.stage.time.Now;

    public void Wait(double seconds)
    {
        for (double until = Now + seconds; Now < until;)
        {
            Host.Frame(FrameSeconds);
            critic.Glance(Place);
        }
        if (Now > IsCalledAt) throw new CalledAwayException(Place);
    }

    /// <summary>Presses something and sees to all that follows. False if it can't be pressed.</summary>
    public bool Press(Node? node)
    {
        if (node == null || !node.ActiveInTree || node is Button { Enabled: false } || eyes.PointOf(node) is not { } point) return false;
        diary.Remember($"{Place}: {Eyes.Describe(node)}");
        Host.Click(point);
        critic.OnPress();
        SeeWhatComes();
        return true;
    }

    public void Drag(Vector2 from, Vector2 to)
    {
        diary.Remember($"{Place}: drags from {from} to {to}");
        Host.Drag(from, to);
        SeeWhatComes();
    }

    /// <summary>Many things explain themselves to who presses long.</summary>
    public void Hold(Vector2 point)
    {
        diary.Remember($"{Place}: holds {point}");
        Host.stage.pointer.Press(point);
        Wait(1);
        Host.stage.pointer.Release(point);
        SeeWhatComes();
    }

    /// <summary>Sends the hero to a tile of the story map.</summary>
    public void Tap(StoryTile tile)
    {
        try { new StoryHand(Host, rehearsal.run).Tap(tile); }
        catch (TimeoutException) when (Screen is Advisor) { } // he has come in between, and leads elsewhere
        SeeWhatComes();
    }

    void SeeWhatComes()
    {
        Wait(Glance);
        Settle();
    }

    /// <summary>Presses the uppermost of the buttons that want to be pressed.</summary>
    public bool PressInviting() => Press(eyes.FindButton(button => button.Breathes));

    /// <summary>Goes along until the game waits for an idea.</summary>
    public void Settle()
    {
        for (double since = Now; reflexes.Act();)
            if (Now - since > Patience) throw new TimeoutException($"no end of {Place}");
        Look();
    }

    public void Look()
    {
        critic.Look(Place);
        ledger.LookIntoPurses(Game.player);
    }

    /// <summary>Closes what is open until only the hub is left.</summary>
    public void GoHome()
    {
        Settle();
        for (double since = Now; !IsHome; Settle())
        {
            if (Now - since > Patience) throw new TimeoutException($"no way out of {Place}");
            Leave();
        }
    }

    public void Leave()
    {
        if (Press(eyes.FindButton(button => button.Look == Theme.CloseButton))) return;
        Host.Press(Key.Escape);
        SeeWhatComes();
    }

    bool IsHome
    {
        get
        {
            var scenes = Game.gameSceneManager;
            return !scenes.IsAnyPanelVisible() && (scenes.IsCityVisible() || scenes.IsRegionsVisible() || scenes.IsStoryVisible());
        }
    }

    /// <summary>What lies uppermost.</summary>
    public Scene? Screen
    {
        get
        {
            var scenes = Game.gameSceneManager;
            if (Game.panelsSceneManager.currentScene is { } panel) return panel;
            return scenes.currentScene == scenes.main ? scenes.main.tabsSceneManager.currentScene ?? scenes.main.mainSceneManager.currentScene : scenes.currentScene;
        }
    }

    public string Place => rehearsal.run.gameManager == null ? "the start" : Screen?.GetType().Name ?? "nowhere";
}
