using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// Many small pictures that fly and fade, drawn at once. They come from anywhere in the node's box, or from one point
/// if it has no size.
/// </summary>
public sealed class Particles : Node, IStep
{
    readonly record struct Particle(double Born, float Life, Vector2 From, Vector2 Velocity, float Size, float Angle, float Turn);

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    static readonly SKPaint over = new();
    static readonly SKPaint shining = new() { BlendMode = SKBlendMode.Plus };

    readonly Emitter emitter;
    readonly Random random;
    Particle[] particles = [];
    SKRect[] sprites = [];
    SKRotationScaleMatrix[] places = [];
    SKColor[] colours = [];
    Picture? picture;
    double now;
    double started;
    int emitted;
    bool emitting;

    public Particles(Emitter emitter, Random random)
    {
        this.emitter = emitter;
        this.random = random;
        Floats = true;
    }

    /// <summary>How many fly at present.</summary>
    public int Count { get; private set; }

    /// <summary>Some fly, or are yet to come.</summary>
    public bool Playing => emitting || Count > 0;

    /// <summary>The last one has gone, and none will come.</summary>
    public Action? Stopped { get; set; }

    /// <summary>Begins from the start; what still flies goes on.</summary>
    public void Play()
    {
        started = now;
        emitted = 0;
        emitting = true;
        Emit(emitter.Burst);
    }

    /// <summary>No more come; what flies ends its life.</summary>
    public void Stop() => emitting = false;

    /// <summary>None flies any more, and nobody is told.</summary>
    public void Clear()
    {
        Stop();
        Count = 0;
        Changed();
    }

    /// <summary>So many at once, whatever else goes on.</summary>
    public void Emit(int count)
    {
        for (; count > 0; count--) Add(now, AnyPlace());
    }

    /// <summary>So many at once from one point of the node.</summary>
    public void Emit(int count, Vector2 from)
    {
        for (; count > 0; count--) Add(now, from);
    }

    Vector2 AnyPlace() => new Vector2(random.NextSingle(), random.NextSingle()) * Size;

    public void Step(FrameTime time)
    {
        if (!Playing) return;
        now += time.Delta;
        if (emitting) EmitSteadily();
        RemoveDead();
        Changed();
        if (!Playing) Stopped?.Invoke();
    }

    /// <summary>Each is born at its own moment, so that the effect is the same however long the frames are.</summary>
    void EmitSteadily()
    {
        double seconds = Math.Min(now - started, emitter.Seconds);
        for (; emitted < (int)(seconds * emitter.Rate); emitted++) Add(started + (emitted + 1) / (double)emitter.Rate, AnyPlace());
        emitting = emitter.Rate > 0 && now - started < emitter.Seconds;
    }

    void Add(double born, Vector2 from)
    {
        if (Count == particles.Length) MakeRoom();
        var (y, x) = MathF.SinCos(emitter.Direction.Pick(random) * MathF.PI / 180);
        particles[Count++] = new(born, emitter.Life.Pick(random), from, new Vector2(x, y) * emitter.Speed.Pick(random),
            emitter.Size.Pick(random), emitter.Angle.Pick(random), emitter.Turn.Pick(random));
    }

    void MakeRoom()
    {
        int size = Math.Max(32, particles.Length * 2);
        Array.Resize(ref particles, size);
        Array.Resize(ref sprites, size);
        Array.Resize(ref places, size);
        Array.Resize(ref colours, size);
    }

    void RemoveDead()
    {
        int alive = 0;
        for (int i = 0; i < Count; i++)
            if (now - particles[i].Born < particles[i].Life) particles[alive++] = particles[i];
        Count = alive;
    }

    protected override void OnEnter() => picture = Stage!.pictures.Find(emitter.PictureName);

    protected override void Draw(Painter painter)
    {
        if (Count == 0 || picture == null) return;
        var image = ImageOf(picture, emitter.Size.High * painter.KeptScale);
        for (int i = 0; i < places.Length; i++)
        {
            sprites[i] = new(0, 0, image.Width, image.Height);
            if (i < Count) Show(i, image, painter.Alpha);
            else places[i] = default; // of no size
        }
        painter.Canvas.DrawAtlas(image, sprites, places, colours, SKBlendMode.Modulate, smooth, emitter.Shines ? shining : over);
    }

    SKImage ImageOf(Picture picture, float width)
    {
        float height = width * picture.height / picture.width;
        return Stage!.pictures.images.Get(new(picture, Math.Max(1, (int)width), Math.Max(1, (int)height), Slice.None, 0));
    }

    void Show(int i, SKImage image, float alpha)
    {
        ref readonly var particle = ref particles[i];
        float age = (float)(now - particle.Born), life = age / particle.Life;
        var at = particle.From + particle.Velocity * age + emitter.Gravity * (age * age / 2);
        float scale = particle.Size * emitter.Growth.At(life) / image.Width;
        places[i] = SKRotationScaleMatrix.CreateDegrees(scale, particle.Angle + particle.Turn * age, at.X, at.Y, image.Width / 2f, image.Height / 2f);
        colours[i] = ColourAt(life, alpha);
    }

    SKColor ColourAt(float life, float alpha)
    {
        var all = emitter.Colours;
        float place = life * (all.Length - 1);
        int first = Math.Min((int)place, all.Length - 1), next = Math.Min(first + 1, all.Length - 1);
        float share = place - first;
        SKColor from = all[first], to = all[next];
        return new(Mix(from.Red, to.Red), Mix(from.Green, to.Green), Mix(from.Blue, to.Blue), (byte)(Mix(from.Alpha, to.Alpha) * alpha));

        byte Mix(byte a, byte b) => (byte)(a + (b - a) * share);
    }
}
