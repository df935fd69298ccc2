namespace Quarn.SaveTrials;

/// <summary>What a bad disk, a full one or a careless copy does to a file.</summary>
static class Damage
{
    const int BytesInBlock = 4096;

    public static byte[] Do(byte[] whole, Random random)
    {
        var bytes = whole.ToArray();
        var length = random.Next(1, Math.Min(64, bytes.Length / 2));
        var (here, there) = (random.Next(bytes.Length - length), random.Next(bytes.Length - length));
        switch (random.Next(7))
        {
            case 0 or 1:
                for (var flips = random.Next(1, 6); flips > 0; flips--)
                    bytes[random.Next(bytes.Length)] ^= (byte)(1 << random.Next(8));
                return bytes;
            case 2:
                return bytes[..here];
            case 3:
                return [.. bytes[..here], .. bytes[(here + length)..]];
            case 4:
                whole.AsSpan(here, length).CopyTo(bytes.AsSpan(there));
                whole.AsSpan(there, length).CopyTo(bytes.AsSpan(here));
                return bytes;
            case 5: // After a power cut: the file has its length, but not all of its blocks were written.
                bytes.AsSpan(random.Next(bytes.Length / BytesInBlock + 1) * BytesInBlock).Clear();
                return bytes;
            default:
                bytes.AsSpan(here, length).Fill(random.Next(2) == 0 ? byte.MinValue : byte.MaxValue);
                return bytes;
        }
    }
}
