using Silk.NET.OpenGL;
using Texture = Quarn.Engine.Texture;

namespace Quarn.Desktop;

/// <summary>
/// The framebuffer that pictures are painted on: multisampled as far as the card allows and its memory goes, with 24 bits of
/// depth and a stencil. The window's own samples would not do: software drivers show and read back only the first of them.
/// </summary>
sealed class PaintTarget
{
    const uint Window = 0;

    // Each takes 8 bytes of the card's memory. A pixel gets 8 samples up to 2560x1440, 4 at 4K,
    // and 2 at 6K, where it is smaller too.
    const float MostSamplesOfPicture = 42e6f;

    readonly GL gl;
    readonly uint frame;
    readonly uint colors;
    readonly uint depthAndStencil;
    readonly uint mostSamplesOfPixel;
    uint samplesOfPixel;
    (int Width, int Height) size;

    public PaintTarget(GL gl, int mostSamples)
    {
        this.gl = gl;
        frame = gl.GenFramebuffer();
        colors = gl.GenRenderbuffer();
        depthAndStencil = gl.GenRenderbuffer();
        samplesOfPixel = mostSamplesOfPixel = (uint)Math.Min(mostSamples, gl.GetInteger(GLEnum.MaxSamples));
    }

    /// <summary>Smooths edges half as well from the next picture on. False when they are not smoothed at all.</summary>
    public bool TrySmoothLess() => TrySmooth(samplesOfPixel > 2 ? samplesOfPixel / 2 : 0);

    /// <summary>Undoes one <see cref="TrySmoothLess"/>. False when edges are smoothed as well as they can be.</summary>
    public bool TrySmoothMore() => TrySmooth(Math.Min(Math.Max(2, samplesOfPixel * 2), mostSamplesOfPixel));

    public void Begin(Vector2 pixels)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        if (size == ((int)pixels.X, (int)pixels.Y)) return;

        size = ((int)pixels.X, (int)pixels.Y);
        var samples = SamplesOfPixel(samplesOfPixel, pixels);
        while (!TryAttach(samples) && samples > 0) samples /= 2;
    }

    internal static uint SamplesOfPixel(uint most, Vector2 pixels)
    {
        while (most > 1 && most * pixels.X * pixels.Y > MostSamplesOfPicture) most /= 2;
        return most;
    }

    /// <summary>Blends the samples into the picture that the window shows next.</summary>
    public void End() => BlendInto(Window);

    /// <summary>The painted picture, opaque. Samples can't be read, so they are first blended into a plain buffer.</summary>
    public Texture ReadBack()
    {
        var plain = gl.GenFramebuffer();
        var plainColors = gl.GenRenderbuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, plain);
        Attach(plainColors, sampleCount: 0, InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        BlendInto(plain);

        var image = new Texture(size.Width, size.Height);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, plain);
        gl.ReadPixels(0, 0, (uint)size.Width, (uint)size.Height, PixelFormat.Rgba, PixelType.UnsignedByte, image.Pixels.AsSpan());
        gl.DeleteFramebuffer(plain);
        gl.DeleteRenderbuffer(plainColors);
        foreach (ref var pixel in image.Pixels.AsSpan()) pixel = pixel with { A = byte.MaxValue };
        return image;
    }

    bool TrySmooth(uint samples)
    {
        if (samples == samplesOfPixel) return false;

        samplesOfPixel = samples;
        size = default;
        return true;
    }

    // False when the card refuses, mostly for want of memory: the window would stay black.
    bool TryAttach(uint samples)
    {
        gl.GetError(); // Forgets that of an earlier call.
        Attach(colors, samples, InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        Attach(depthAndStencil, samples, InternalFormat.Depth24Stencil8, FramebufferAttachment.DepthStencilAttachment);
        var (error, status) = (gl.GetError(), gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer));
        if (error == GLEnum.NoError && status == GLEnum.FramebufferComplete) return true;

        Log.Warning($"The graphics card refuses {size.Width} x {size.Height} pixels with {samples} samples each: "
            + $"{error}, {status}.");
        return false;
    }

    void BlendInto(uint framebuffer)
    {
        var (width, height) = size;
        const ClearBufferMask Colors = ClearBufferMask.ColorBufferBit;
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, frame);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, framebuffer);
        gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, Colors, BlitFramebufferFilter.Nearest);
    }

    void Attach(uint buffer, uint sampleCount, InternalFormat format, FramebufferAttachment role)
    {
        const RenderbufferTarget Buffer = RenderbufferTarget.Renderbuffer;
        gl.BindRenderbuffer(Buffer, buffer);
        gl.RenderbufferStorageMultisample(Buffer, sampleCount, format, (uint)size.Width, (uint)size.Height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, role, Buffer, buffer);
    }
}
