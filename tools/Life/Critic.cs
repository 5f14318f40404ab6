using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Notes what nobody would want to see: a text cut off, a picture that is missing, an error in the log.</summary>
sealed class Critic
{
    readonly Rehearsal rehearsal;
    readonly Diary diary;
    readonly string? folder;
    readonly NumberWatch numbers;
    int faults;

    /// <param name="folder">Gets a picture of every fault, if anybody wants them.</param>
    public Critic(Rehearsal rehearsal, Diary diary, string? folder)
    {
        (this.rehearsal, this.diary, this.folder, faults) = (rehearsal, diary, folder, diary.Faults.Count);
        numbers = new(rehearsal.host.stage);
        rehearsal.run.log.handler = new Silence();
        rehearsal.run.log.Received += (message, stackTrace, type) =>
        {
            if (type is LogType.Error or LogType.Exception) diary.Complain($"the log says: {message}\n{stackTrace}");
        };
    }

    /// <summary>After every frame. In a combat, shields are broken and whole again within a moment.</summary>
    public void Glance(string place)
    {
        if (place == nameof(MatchThreeCombat)) return;
        foreach (string jump in numbers.Watch()) diary.Complain($"{place}: {jump}");
    }

    public void OnPress() => numbers.Forget();

    public void Look(string place)
    {
        foreach (var label in Eyes.Visible(rehearsal.host.stage.root).OfType<Label>())
            if (!label.Fits) diary.Complain($"{place}: no room for \"{label.Text}\"");
        foreach (string picture in rehearsal.pictures.missing) diary.Complain($"{place}: no picture is called {picture}");
        rehearsal.pictures.missing.Clear();
        if (folder == null || diary.Faults.Count == faults) return;
        faults = diary.Faults.Count;
        rehearsal.host.Save(Path.Combine(folder, $"fault{faults}.png"));
    }

    sealed class Silence : ILogHandler
    {
        public void Log(LogType type, string message) { }
        public void LogException(Exception exception) { }
    }
}
