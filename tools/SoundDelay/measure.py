"""Plays the real game with a real mouse, and listens to what SDL hands to its sound driver. Start it through ./run."""
import array
import contextlib
import ctypes
import os
import random
import statistics
import subprocess
import sys
import tempfile
import threading
import time

RATE = 44100
CHUNK_FRAMES = 512  # The disk driver writes through a buffer of 4 KB: two helpings of 256 frames.
AUDIBLE = 0.001  # 60 dB below full scale.
WINDOW = "1280x720"
APPLE = (300, 665)  # There, in the Playroom, which has no music.
TOUCHES = 60
ESCAPE_KEY = 9

x11, xtest = ctypes.CDLL("libX11.so.6"), ctypes.CDLL("libXtst.so.6")
x11.XOpenDisplay.restype = ctypes.c_void_p
display = ctypes.c_void_p(x11.XOpenDisplay(None))


def move(x, y):
    xtest.XTestFakeMotionEvent(display, -1, x, y, 0)
    x11.XFlush(display)


def press(is_down):
    xtest.XTestFakeButtonEvent(display, 1, is_down, 0)
    x11.XFlush(display)


def listen(pipe, chunks):
    """Keeps the left channel, each chunk with the time at which the driver was given its first frame."""
    with open(pipe, "rb") as sound:
        while data := sound.read(CHUNK_FRAMES * 8):
            # The buffer is only emptied when the next helping comes, so a chunk arrives just as it has been played.
            chunks.append((time.monotonic() - CHUNK_FRAMES / RATE, array.array("f", data)[::2]))


@contextlib.contextmanager
def running_game(place):
    with tempfile.TemporaryDirectory() as folder:
        pipe, chunks = f"{folder}/sound", []
        os.mkfifo(pipe)
        threading.Thread(target=listen, args=(pipe, chunks), daemon=True).start()
        # The driver sleeps whole milliseconds: 5 for a helping of 5.8, which would make the delay look shorter. This makes it 6.
        driver = dict(SDL_AUDIODRIVER="disk", SDL_AUDIO_DISK_OUTPUT_FILE=pipe, SDL_AUDIO_DISK_TIMESCALE="1.2")
        command = ["dotnet", sys.argv[1], "--data", f"{folder}/data", "--place", place, "--size", WINDOW]
        game = subprocess.Popen(command, env=os.environ | driver)
        try:
            yield chunks
        finally:
            game.terminate()
            game.wait()


def lift_apple():
    """Returns when the hand began to move, which is when the sound of picking up is due."""
    x, y = APPLE
    move(x, y)
    press(True)
    time.sleep(random.uniform(0.05, 0.085))
    lifted = time.monotonic()
    move(x, y - 20)
    time.sleep(0.15)
    move(x, y + 25)  # A thing is carried a little above the hand.
    time.sleep(0.25)
    press(False)
    time.sleep(0.5)
    return lifted


def rummage(drags):
    """Drags whatever lies in the way, and scrolls where nothing does."""
    for _ in range(drags):
        x, y = random.randrange(700, 1200), random.randrange(150, 700)
        move(x, y)
        press(True)
        for step in range(50):
            time.sleep(0.016)
            move(x - 10 * step, y)
        press(False)
        time.sleep(0.2)


def leave_place():
    for is_down in (True, False):
        xtest.XTestFakeKeyEvent(display, ESCAPE_KEY, is_down, 0)
    x11.XFlush(display)


def first_sound_after(moment, chunks):
    heard = (start + i / RATE for start, samples in chunks if start > moment - 0.02
             for i, sample in enumerate(samples) if abs(sample) > AUDIBLE)
    return next(heard, float("inf"))


def measure_delay():
    with running_game("Playroom") as chunks:
        time.sleep(15)  # The place loads, and the reserve of sound settles.
        touches = [lift_apple() for _ in range(TOUCHES)]
    delays = sorted(1000 * (first_sound_after(touch, chunks) - touch) for touch in touches)
    print(f"From the touch to its sound: {delays[0]:.0f} to {delays[-1]:.0f} ms, median {statistics.median(delays):.0f};",
          f"{sum(delay > 30 for delay in delays)} of {TOUCHES} took more than 30.")


def count_dropouts():
    """A dropout is sheer silence that cuts into a sound; one that ends by itself has faded before."""
    with running_game("Home") as chunks:
        rummage(40)
        leave_place()
        rummage(10)
    signal = array.array("f", b"".join(samples.tobytes() for _, samples in chunks))
    cuts = [i for i in range(64, len(signal) - RATE, 64)
            if not any(signal[i:i + 64]) and max(map(abs, signal[i - 4:i])) > AUDIBLE / 10]
    print(f"Dropouts in {len(signal) / RATE:.0f} s of loading and play: {len(cuts)}",
          *(f"at {i / RATE:.1f} s" for i in cuts), sep=", ")


measure_delay()
count_dropouts()
