// The one shader. ShaderProgram puts the stage (VERTEX or FRAGMENT), the features and the sizes before this text.
// Features are compiled in, not asked for each pixel: without a graphics card every line of the fragment stage counts.

#ifdef VERTEX
#define PASSED out
#else
#define PASSED in
#endif

PASSED vec4 tint;
flat PASSED float whiteness;
#ifdef TEXTURE
PASSED vec2 texturePlace;
#endif
#ifdef COATING
PASSED vec2 placeInCoating; // From 0 to 1 across the pattern.
flat PASSED vec3 lightOnCoating;
#endif
#if defined(WATER) || LAMPS > 0
PASSED vec2 worldPlace;
#endif
#if LAMPS > 0
flat PASSED vec3 leastLight;
#endif

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec4 color;
layout(location = 2) in vec2 uv;
layout(location = 3) in vec3 role; // Palette slot, glows, night only.

uniform mat3x2 worldToPicture;
uniform float dayToNight;
layout(std140) uniform Batch { vec4 instances[MAX_INSTANCES * 4]; }; // Laid out like the C# record Instance.
uniform vec4 palette[PALETTE_SLOTS];
uniform vec4 textureScaleAndOffset;
uniform vec3 bend; // Curvature, fan, foot.
uniform vec4 coatingPlace; // Corner and size in the mesh's space.

vec2 bent(vec2 world)
{
#ifdef BEND
    // The same rule as Bend.Apply; the lean is part of the instance's axes already.
    float height = world.y - bend.z;
    float tip = world.x * bend.y;
    world = vec2(world.x + height * sin(tip), bend.z + height * cos(tip) - world.x * world.x * bend.x);
#endif
    return world;
}

void main()
{
    int first = gl_InstanceID * 4;
    vec4 place = instances[first + 1];
    vec4 own = instances[first + 2];
    vec4 light = instances[first + 3];

    vec2 world = place.xy + instances[first].xy * position.x + instances[first].zw * position.y;
    gl_Position = vec4(worldToPicture * vec3(bent(world), 1.0), (place.z + position.z * place.w) * 2.0 - 1.0, 1.0);

#ifdef PALETTE
    vec4 slot = palette[int(role.x)];
    own = vec4(slot.rgb, slot.a * own.a);
#endif
    tint = color * own;
    tint.rgb *= 1.0 - light.w;
    tint.a *= mix(1.0, dayToNight, role.z);
    whiteness = light.w;

    vec3 lightOrGlow = mix(light.rgb, vec3(1.0), role.y);
#if LAMPS > 0
    leastLight = lightOrGlow;
#else
    tint.rgb *= lightOrGlow;
#endif
#ifdef COATING
    placeInCoating = (position.xy - coatingPlace.xy) / coatingPlace.zw;
    lightOnCoating = (LAMPS > 0 ? vec3(1.0) : lightOrGlow) * (1.0 - light.w);
#endif
#ifdef TEXTURE
    texturePlace = uv * textureScaleAndOffset.xy + textureScaleAndOffset.zw;
#endif
#if defined(WATER) || LAMPS > 0
    worldPlace = world; // Before the bend, as the lamps are.
#endif
}

#else

uniform sampler2D image;
uniform vec4 waterTint; // Mixed in below the water line, as far as its alpha says. An opaque tint cuts the drawing off.
uniform float waterLine;
uniform sampler2D coating;
uniform vec4 coatingUvs; // Corner and size on its sheet.
uniform float coatingAlpha;

out vec4 pixel;

#if LAMPS > 0
uniform vec4 lamps[LAMPS * 4];

// The middle of a pool glows a little by itself, so that it is warm on a green or lilac wall too.
const float HAZE = 0.36;

// Walls stay darker than the things and lampshades before them.
const float BRIGHTEST = 0.83;

// The rules of Lamp.ShareAt and GlobalValues.LampLightAt.
// Each lamp is four rows: place, 1 / range squared and strength; colour; cone; room.
vec3 lampLight()
{
    vec4 sum = vec4(0.0, 0.0, 0.0, 1e-6); // The sum of the lamps' colours, and in w that of their shares.
    float unreached = 1.0;
    for (int i = 0; i < LAMPS * 4; i += 4)
    {
        vec2 away = worldPlace - lamps[i].xy;
        float distanceSquared = dot(away, away) + 1e-8;
        float share = max(1.0 - distanceSquared * lamps[i].z, 0.0);
        share *= clamp(dot(lamps[i + 2].xy, away) * inversesqrt(distanceSquared) + lamps[i + 2].z, 0.0, 1.0);
        share *= share; // Softens the pool's rim, which would show as a line on a wall.
        vec2 inRoom = step(lamps[i + 3].xy, worldPlace) * step(worldPlace, lamps[i + 3].zw);
        share *= inRoom.x * inRoom.y * lamps[i].w;
        sum += vec4(lamps[i + 1].rgb, 1.0) * share;
        unreached *= 1.0 - share;
    }
    return sum.rgb * (BRIGHTEST * (1.0 - unreached) / sum.a);
}
#endif

void main()
{
    pixel = tint;
#if defined(RADIAL)
    pixel *= texture(image, vec2(length(texturePlace), 0.5));
#elif defined(TEXTURE)
    pixel *= texture(image, texturePlace);
#endif
#ifdef COATING
    // The step gives the pattern crisp edges, however far it is enlarged.
    vec4 coat = texture(coating, coatingUvs.xy + clamp(placeInCoating, 0.0, 1.0) * coatingUvs.zw);
    pixel.rgb = mix(pixel.rgb, coat.rgb * lightOnCoating, smoothstep(0.35, 0.65, coat.a) * coatingAlpha);
#endif
#if LAMPS > 0
    vec3 added = lampLight();
    pixel.rgb = pixel.rgb * min(leastLight + added, 1.0) + added * added * HAZE;
#endif
#ifdef WATER
    float murk = waterTint.a * step(worldPlace.y, waterLine);
    if (murk >= 1.0) discard;
    pixel.rgb = mix(pixel.rgb, waterTint.rgb, murk);
#endif
    pixel.rgb += whiteness;
}

#endif
