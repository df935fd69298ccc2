using Silk.NET.OpenGL;

namespace Quarn.Desktop;

/// <summary>Blending, depth and stencil of the card, changed only when the next batch needs something else.</summary>
sealed class PaintState(GL gl)
{
    Stroke? stroke;
    Stencil stencil;

    public void Clear(ClearBufferMask buffers)
    {
        // Clearing obeys the write masks, so all writing is allowed first.
        Set(Stroke.Opaque, default);
        gl.StencilMask(byte.MaxValue);
        gl.Clear(buffers);
    }

    public void Set(Stroke nextStroke, Stencil nextStencil)
    {
        if (stroke != nextStroke) SetStroke(nextStroke);
        if (stencil != nextStencil) SetStencil(nextStencil);
    }

    void SetStroke(Stroke next)
    {
        stroke = next;
        var paints = next is not (Stroke.Mask or Stroke.Hole);
        gl.ColorMask(paints, paints, paints, paints);
        gl.DepthMask(next is Stroke.Opaque or Stroke.Fading or Stroke.Hole);
        Switch(EnableCap.Blend, next is Stroke.Fading or Stroke.SeeThrough or Stroke.Additive);

        // Leaves the window's alpha at 1, or on some systems the desktop would shine through.
        var behind = next == Stroke.Additive ? BlendingFactor.One : BlendingFactor.OneMinusSrcAlpha;
        gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, behind, BlendingFactor.Zero, BlendingFactor.One);
    }

    void SetStencil(Stencil next)
    {
        stencil = next;
        var writes = next.Use == StencilUse.Writes;
        Switch(EnableCap.StencilTest, next.Use != StencilUse.None);
        gl.StencilFunc(writes ? StencilFunction.Always : StencilFunction.Equal, next.Reference, (uint)next.ReadMask);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, writes ? StencilOp.Replace : StencilOp.Keep);
        gl.StencilMask((uint)next.WriteMask);
    }

    void Switch(EnableCap ability, bool on)
    {
        if (on) gl.Enable(ability);
        else gl.Disable(ability);
    }
}
