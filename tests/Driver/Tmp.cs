/*
 * Bakes the skies of six moods in a hidden window, or just those named in only, and prints the
 * time, worst step and step count of each. Skies opens the window first, since the Gl calls need
 * its context. It then runs each Bake to its end and hands the texture to TextureDump, which reads
 * it back through a framebuffer for ModelShot to write.
 */
using System.Numerics;
using System.Diagnostics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
static class Tmp { public static void Skies(string[] only) {
 var all = new (string, Sky, Light)[]{ ("lagoon", Moods.LagoonSky, Moods.LagoonLight), ("lake", Moods.LakeSky, Moods.LakeLight), ("harbour", Moods.HarbourSky, Moods.HarbourLight), ("fjord", Moods.FjordSky, Moods.FjordLight), ("blossom", Moods.BlossomSky, Moods.BlossomLight), ("autumn", Moods.AutumnSky, Moods.AutumnLight)};
 Raylib_cs.Raylib.SetConfigFlags(Raylib_cs.ConfigFlags.HiddenWindow); Raylib_cs.Raylib.InitWindow(64,64,"x");
 foreach (var (n,s,l) in all) { if (only.Length>0 && !only.Contains(n)) continue;
  // Gl_Finish waits for the graphics work of each step, which could otherwise be missing from its
  // time. The first step also counts making the Panorama.
  var w = Stopwatch.StartNew(); var p = new Panorama(); var b = p.Bake(s,l); double max=0; var last=0.0; int steps=0; while (b.MoveNext()) { Gl_Finish(); steps++; if (b.Current is null) {} var now=w.Elapsed.TotalMilliseconds; max=Math.Max(max, now-last); last=now; } Gl_Finish();
  Console.WriteLine($"{n} {w.ElapsedMilliseconds} ms, worst step {max:0}, steps {steps}");
  TextureDump(p.Texture, 2048, 1024, $"/tmp/sky-{n}.png"); } }
 static void Gl_Finish() { unsafe { Gl.Finish(); } }
 static unsafe void TextureDump(uint t, int w, int h, string f) { var fb = Gl.Make(Gl.GenFramebuffers); Gl.BindFramebuffer(Gl.Framebuffer, fb); Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColorAttachment, Gl.Texture2D, t, 0); var px = new byte[w*h*4]; fixed(void* q=px) Gl.ReadPixels(0,0,w,h,Gl.Rgba,Gl.UnsignedByte,q); ModelShot.Write(px,w,h,f); Gl.BindFramebuffer(Gl.Framebuffer,0); }
}
